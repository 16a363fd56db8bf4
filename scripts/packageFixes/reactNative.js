/** @import { PackageFixes } from '../fixPackages' */

const responder = 'node_modules/react-native/src/private/renderer/events/ReactNativeResponder.js';

/** @type {PackageFixes} */
module.exports = {
  javascript: [
    // Whoever stops a touch would only stop other listeners: what lies beneath or around would still be pressed.
    {
      file: responder,
      wrong: '    const currentNode = path[i];',
      right: `    if (event.isPropagationStopped()) return null;
    const currentNode = path[i];`,
    },
    // Fingers that land or leave together come as one event. Counted as one, some would seem to stay on the screen, and
    // typing would take the next tap for itself.
    { file: responder, wrong: 'trackedTouchCount -= 1;', right: 'trackedTouchCount = nativeEvent.touches.length;' },
    // A button would not react while a thumb rests somewhere else.
    {
      file: responder,
      wrong: 'noResponderTouches(nativeEvent)) {',
      right: `nativeEvent.touches.every(({pageX, pageY}) => {
        const {left, right, top, bottom} = activeResponder.getBoundingClientRect();
        return pageX < left || pageX > right || pageY < top || pageY > bottom;
      })) {`,
    },
    // Events that waited while JavaScript was busy are handled in one go. A tap would work with what was drawn before
    // them, and save a text without its last word.
    {
      file: 'node_modules/react-native/Libraries/Renderer/implementations/ReactFabric-prod.js',
      wrong: 'function dispatchEvent(target, topLevelType, nativeEventParam) {',
      right: `function dispatchEvent(target, topLevelType, nativeEventParam) {
  if (/^top(TouchEnd|SubmitEditing|Blur)$/.test(topLevelType)) flushSyncWorkAcrossRoots_impl(0, !1);`,
    },
  ],
};
