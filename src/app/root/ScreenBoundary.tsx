/*
 * Catches errors that its children throw while rendering and shows a failure page with a way back
 * and a refresh button instead. An error sets `failed`, which switches `render` to that page, and
 * the button clears it so that the children are mounted anew. Errors in event handlers or
 * unawaited promises don't reach it, as React boundaries see only rendering and lifecycle errors.
 */
import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/ui/Button';
import { Header } from '../../components/ui/screen/Header';
import { Page } from '../../components/ui/screen/Page';
import { forgetFailedLoads } from '../../components/ui/screen/route';
import { Txt } from '../../components/ui/Txt';

interface ScreenBoundaryProps {
  title: string;
  goBack(): void;
  children: ReactNode;
}

/** One screen that can't be loaded or drawn leaves the others alone. */
export class ScreenBoundary extends Component<ScreenBoundaryProps, { failed: boolean }> {
  state = { failed: false };

  /**
   * React calls this while it is still rendering, so it may only return state; side effects belong
   * in `componentDidCatch`.
   */
  static getDerivedStateFromError() {
    return { failed: true };
  }

  componentDidCatch(error: unknown) {
    console.error(this.props.title, error);
    // Done when the error is caught, thus before the user can press the refresh button and render
    // the children again.
    forgetFailedLoads();
  }

  render() {
    const { title, goBack, children } = this.props;
    if (!this.state.failed) return children;
    return (
      <Page>
        <Header title={title} goBack={goBack} />
        <View style={styles.message}>
          <Txt color="c9">页面加载失败，请检查网络后重试</Txt>
          <Button label="刷新" kind="light" onPress={() => this.setState({ failed: false })} />
        </View>
      </Page>
    );
  }
}

const styles = StyleSheet.create({ message: { alignItems: 'center', gap: 20, marginTop: 160 } });
