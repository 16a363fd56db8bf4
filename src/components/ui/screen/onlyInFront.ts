const steps = ['push', 'navigate', 'replace', 'popTo', 'goBack'];

/**
 * The navigation of a screen that opens and closes nothing while another one is in front: a late answer would do it to
 * whatever the user has come to since. What has to act from behind uses `dispatch`.
 */
export function onlyInFront<Navigation extends { isFocused(): boolean }>(navigation: Navigation): Navigation {
  const guard =
    (step: (...args: unknown[]) => void) =>
    (...args: unknown[]) =>
      navigation.isFocused() && step(...args);
  const members = Object.entries(navigation).map(([name, member]) => [
    name,
    steps.includes(name) ? guard(member) : member,
  ]);
  return Object.fromEntries(members);
}
