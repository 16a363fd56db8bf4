import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';
import { SectionBoundary } from '@/components/ui/screen/Sections';
import { spacings } from '@/components/ui/theme';
import { DragArea } from './DragArea';
import { dropOnto } from './dropOnto';
import type { DropOnto, SortableListProps } from './SortableList';

// react-native-sortables reads here whether React Native has its New Architecture, but Reanimated no longer sets it.
// Without it, each step of a drag lays the rows out anew, and Android scrolls without animation.
Object.assign(globalThis, { _IS_FABRIC: true });

/** The rows of a `SortableList`. */
export function SortableRows({ records, keyOf, renderItem, onOrder, disabled }: SortableListProps<unknown>) {
  const page = useAnimatedRef<Animated.ScrollView>();
  const [isDragging, setIsDragging] = useState(false);
  const drop = () => setIsDragging(false);
  return (
    <GestureHandlerRootView style={styles.list}>
      <Animated.ScrollView ref={page} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <DragArea isDragging={isDragging} onDropped={drop}>
          <Sortable.Grid
            data={[...records]}
            keyExtractor={keyOf}
            renderItem={({ item, index }) => <SectionBoundary>{renderItem(item, index)}</SectionBoundary>}
            rowGap={spacings.card}
            sortEnabled={!disabled}
            scrollableRef={page}
            overDrag="vertical"
            activeItemScale={1.03}
            inactiveItemOpacity={1}
            onDragStart={() => setIsDragging(true)}
            onActiveItemDropped={drop}
            // Its `data` has gaps when the dragged row was removed meanwhile.
            onDragEnd={({ indexToKey, key }) => {
              const onto: DropOnto<unknown> = (now) => dropOnto(now, indexToKey, key, keyOf);
              const rows = onto(records);
              if (rows.some((row, i) => row !== records[i])) onOrder(rows, onto);
            }}
          />
        </DragArea>
      </Animated.ScrollView>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { padding: spacings.page },
});
