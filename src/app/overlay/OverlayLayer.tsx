import { Component, type PropsWithChildren, Suspense } from 'react';
import { forgetFailedLoads } from '../../components/ui/screen/route';

/** An overlay that loads hides no other; one that can't be loaded or drawn leaves the app running. */
export class OverlayLayer extends Component<PropsWithChildren, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  componentDidCatch(error: unknown) {
    console.error('overlay', error);
    forgetFailedLoads();
  }

  render() {
    return this.state.failed ? null : <Suspense fallback={null}>{this.props.children}</Suspense>;
  }
}
