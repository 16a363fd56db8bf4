import { WebLink } from '@/components/ui/button/WebLink';
import { Txt } from '@/components/ui/Txt';

/** The page that was visited. */
export const PageLink = ({ url }: { url?: string }) =>
  url ? <WebLink url={url} failed="未知url，无法打开" /> : <Txt>—</Txt>;
