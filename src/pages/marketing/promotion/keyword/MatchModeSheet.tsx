/*
 * Opens a form with one required choice and saves the chosen match mode for all given keywords in
 * a single request.
 */
import type { MatchMode } from '@/api/record/marketing/campaign';
import type { MarketingKeyword } from '@/api/record/marketing/keyword';
import { FormSheet } from '@/components/form/editor/FormSheet';
import { matchModeNames, matchModeOf } from '../states';

interface MatchModeSheetProps {
  visible: boolean;
  keywords?: readonly MarketingKeyword[];
  onClose(): void;
}

/**
 * Object keys are strings, so every option id is one too; values compared with them must be
 * converted with `String`, and `Number` turns a choice back for saving.
 */
export const matchModeOptions = Object.entries(matchModeNames).map(([id, name]) => ({ id, name }));

/** Changes the match mode of several keywords. */
export function MatchModeSheet({ keywords = [], ...sheet }: MatchModeSheetProps) {
  // The form starts from the mode of the first keyword, even if the others differ, and from ''
  // when there is no keyword or no known mode.
  const ids = keywords.map(({ id }) => id);
  return (
    <FormSheet<{ mode: string }>
      {...sheet}
      title="修改匹配模式"
      about={ids}
      opened={{ mode: String((keywords[0] && matchModeOf(keywords[0])) ?? '') }}
      forms={[{ type: 'cardSelect', key: 'mode', label: '匹配模式', required: true, options: matchModeOptions }]}
      save={({ mode }, write) =>
        write({
          fetchName: 'editKeyword',
          params: { ids, keywordMode: Number(mode) as MatchMode },
        })
      }
    />
  );
}
