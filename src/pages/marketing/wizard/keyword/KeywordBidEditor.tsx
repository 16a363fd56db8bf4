/*
 * Edits price and match mode in a sheet, either for given keywords or for words typed into a text
 * area. The seed provides the starting values and, by having words or not, selects the case. On
 * saving, the input is checked first; only then does the sheet close and pass the words with their
 * bid to handleChange, which does the storing.
 */
import { View } from 'react-native';
import { matchModes, type PromoKeyword } from '@/api/record/marketing/campaign';
import { Toast } from '@/api/toast';
import { CardRadio } from '@/components/form/choice/CardRadio';
import { EditorSheet } from '@/components/form/editor/EditorSheet';
import { CardTextArea } from '@/components/form/text/CardTextArea';
import { CardTextInput } from '@/components/form/text/CardTextInput';
import { type Bid, bidProblem, matchModeOptions, wordsIn } from './bids';

/** What the editor starts with. */
export interface BidSeed extends Partial<Bid> {
  title?: string;
  /** The keywords to edit; without them the user types new ones. */
  words?: readonly string[];
}

interface KeywordBidEditorProps {
  visible: boolean;
  houseNo?: string;
  seed?: BidSeed;
  /** Gets the edited or the newly typed keywords. */
  handleChange(words: readonly string[], bid: Bid): void;
  onClose(): void;
}

/**
 * The sheet's values: the bid plus the raw text of new keywords, which stays empty while editing
 * given ones.
 */
type Values = Bid & { typed: string };

/**
 * The count is added only for several words: three words under the title 匹配模式 give 匹配模式(已选3个关键词).
 * New words have a fixed title, whatever the seed says.
 */
function titleOf({ title = '修改关键词信息', words }: BidSeed): string {
  if (!words) return '添加自定义关键词';
  return words.length > 1 ? `${title}(已选${words.length}个关键词)` : title;
}

/** Sets one bid and one match mode for some keywords, or for new ones. */
export function KeywordBidEditor({ visible, houseNo, seed = {}, handleChange, onClose }: KeywordBidEditorProps) {
  const { words } = seed;
  // Values may arrive incomplete, so the defaults repeat those the sheet opens with.
  const save = ({ price = '', mode = matchModes.phrase, typed = '' }: Partial<Values>) => {
    // Given words win; the typed text is split only if there are none.
    const chosen = words ?? wordsIn(typed);
    // Problems are texts and an empty one means fine, so the filter leaves just the real ones, and
    // a single toast can name both.
    const problems = [bidProblem(price), chosen.length ? '' : '请输入关键词'].filter(Boolean);
    // Returns before closing, so the input stays open for correction.
    if (problems.length) return Toast.show(problems.join('、'));
    onClose();
    handleChange(chosen, { price, mode });
  };
  return (
    <EditorSheet<Values>
      visible={visible}
      title={titleOf(seed)}
      about={[houseNo, ...(words ?? [])]}
      opened={{ price: seed.price ?? '', mode: seed.mode ?? matchModes.phrase, typed: '' }}
      save={save}
      onClose={onClose}
    >
      {({ price, mode, typed }, change) => (
        <View>
          <CardTextInput
            hiddenCard
            label="关键词出价(元)"
            placeholder="请输入价格"
            keyboardType="numeric"
            validate={bidProblem}
            value={price}
            changeValue={(entered) => change({ price: entered })}
          />
          {!words && (
            <CardTextArea
              hiddenCard
              multiline
              label="关键词"
              subLabel="多个关键词请换行或者空格"
              placeholder="请输入关键词"
              value={typed}
              changeValue={(entered) => change({ typed: entered })}
            />
          )}
          <CardRadio
            hiddenCard
            label="匹配"
            options={matchModeOptions}
            value={mode}
            changeValue={(key) => change({ mode: key as PromoKeyword['mode'] })}
          />
        </View>
      )}
    </EditorSheet>
  );
}
