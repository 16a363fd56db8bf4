import { Component, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Touch } from '../Touch';
import { Txt } from '../Txt';
import { forgetFailedLoads, Loading } from './lazyComponent';

interface LoadBoundaryProps {
  /** What is in it, for the console. */
  name: string;
  /** In its place while it loads. */
  loading?: ReactNode;
  /** Stands in its place when it can't be loaded or drawn; by default a line that tries again when tapped. */
  failed?(retry: () => void): ReactNode;
  children: ReactNode;
}

/** Around a component that is loaded on demand: neither the wait nor a failure affects what surrounds it. */
export class LoadBoundary extends Component<LoadBoundaryProps, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  componentDidCatch(error: unknown) {
    console.error(this.props.name, error);
    forgetFailedLoads();
  }

  render() {
    const { loading = null, failed = retryLine, children } = this.props;
    if (this.state.failed) return failed(() => this.setState({ failed: false }));
    return <Loading value={loading}>{children}</Loading>;
  }
}

export const retryLine = (retry: () => void) => (
  <Touch style={styles.retry} onPress={retry}>
    <Txt size={12} color="c9">
      加载失败，点击重试
    </Txt>
  </Touch>
);

const styles = StyleSheet.create({ retry: { alignItems: 'center', padding: 24 } });
