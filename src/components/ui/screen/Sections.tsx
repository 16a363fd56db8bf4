import { Children, Component, isValidElement, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Txt } from '../Txt';

interface SectionsProps {
  children?: ReactNode;
}

/** Contains an error in drawing its content: what stands around it stays, and a quiet line takes its place. */
export class SectionBoundary extends Component<SectionsProps, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  componentDidCatch(error: unknown) {
    console.error(error);
  }

  /** Other content, such as the record loaded again, gets another try. */
  componentDidUpdate(before: SectionsProps) {
    if (this.state.failed && before.children !== this.props.children) this.setState({ failed: false });
  }

  render() {
    if (!this.state.failed) return this.props.children;
    return (
      <Txt size={12} color="c9" style={styles.line}>
        此处内容暂时无法显示
      </Txt>
    );
  }
}

/** Each child in a boundary of its own. */
export const sectionsOf = (children: ReactNode) =>
  Children.toArray(children).map((section, index) => (
    <SectionBoundary key={isValidElement(section) ? section.key : index}>{section}</SectionBoundary>
  ));

/** The sections of a long page: one that can't be drawn costs only its own place. */
export const Sections = ({ children }: SectionsProps) => sectionsOf(children);

const styles = StyleSheet.create({ line: { padding: 12, textAlign: 'center' } });
