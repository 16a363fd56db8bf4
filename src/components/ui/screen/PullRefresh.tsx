/** What a scroll area's `refreshControl` takes; the browser has its own. */
export { RefreshControl as PullRefresh } from 'react-native';
