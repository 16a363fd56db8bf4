import { onBackPress } from './backButton';

/**
 * In a browser the partner apps (WeChat, Douyin, the carrier's page) and the system's own pages are
 * played by a plain sheet over the app, drawn here so that no part of the app takes it for its own. The last choice
 * leaves them, and so does the way back.
 */
export function choose<Choice extends string>(title: string, choices: readonly Choice[]): Promise<Choice> {
  return new Promise((resolve) => {
    const cover = document.createElement('div');
    cover.setAttribute('role', 'dialog');
    cover.setAttribute('aria-label', title);
    cover.style.cssText =
      'position:fixed;inset:0;z-index:99999;display:flex;align-items:flex-end;background:rgba(0,0,0,.5);font:16px system-ui';
    const sheet = cover.appendChild(document.createElement('div'));
    sheet.style.cssText =
      'box-sizing:border-box;width:100%;max-height:100%;overflow:auto;padding:20px 16px 28px;border-radius:20px 20px 0 0;background:#fff';
    const heading = sheet.appendChild(document.createElement('p'));
    heading.textContent = title;
    heading.style.cssText =
      'margin:0 0 14px;max-height:50vh;overflow:auto;white-space:pre-line;overflow-wrap:anywhere;text-align:center;color:#666';
    const end = (choice: Choice) => {
      stop();
      cover.remove();
      resolve(choice);
    };
    const stop = onBackPress(() => {
      const last = choices.at(-1);
      if (last !== undefined) end(last);
      return true;
    });
    for (const choice of choices) {
      const button = sheet.appendChild(document.createElement('button'));
      button.textContent = choice;
      button.style.cssText =
        'display:block;width:100%;margin-top:10px;padding:13px;border:0;border-radius:10px;background:#f2f4f7;font:inherit';
      button.onclick = ({ detail }) => {
        // The second click of a double click was meant for what opened the sheet.
        if (detail <= 1) end(choice);
      };
    }
    document.body.append(cover);
  });
}

export const notify = (message: string) => void choose(message, ['知道了']);
