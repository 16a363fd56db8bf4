/*
 * Shows the customer's level, the bar of lead stages and two buttons: one marks the customer as
 * invalid, the other opens the page for writing a follow-up. Changes take two paths. The level
 * goes through the KvFieldPicker, which is opened by its ref and saves the choice itself, while
 * marking as invalid asks for confirmation and then calls edit here. Both paths use useHeadEdit
 * with the same customer number.
 */
import { useNavigation } from '@react-navigation/native';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type CustomerDetail, invalidStatus } from '@/api/record/customer/customerDetail';
import { LeadStageBar } from '@/components/record/customer/LeadStageBar';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { dictionary } from '@/components/record/dictionary';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { Button } from '@/components/ui/button/Button';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useConfirm } from '@/store/useConfirm';
import { useHeadEdit } from '../useHeadEdit';
import { KvFieldPicker, type KvFieldPickerHandle } from './KvFieldPicker';

/**
 * Joined with line breaks into one string, because the card takes its tips as a single text.
 */
const explained = [
  '0.等级：等级越高，客户购买意向越强烈',
  '1. 新客户: 客户刚进入系统初始阶段，未跟进；',
  '2.清洗:客户在刚刚进入系统未被转状态自动调取AI系统生成当前意向地址楼盘话术对客户进行简单对话，对话结果展示在跟进供销售查看，以避免无效沟通',
  '3. 待再次沟通: 没有产生进一步的正向推进，搁置或需要再沟通；',
  '4. 有意向: 初步确定了用户的购买意愿；',
  '5. 已加微信: 已经与客户加微信沟通；',
  '6. 约到案场: 与客户联系，已预约上客户时间、或已邀请客户到案场/样板间看盘等；',
  '7.已带看:已带成带客户实地到房屋/案场看房;',
  '8.已复看:当前客户已重复实地带看同一套房屋；',
  '9. 考虑购房: 客户在看盘后表示出购房意愿，以及综合考虑阶段；',
  '10.已购:已经购买，非本公司交易',
  '11.我购:已经由本公司完成买卖交易',
  '12. 标记无效: 客户无转化意向或明确拒绝。',
].join('\n');

/** How promising the customer is and how far they have come. */
export function LeadStagePanel({ customer, editable }: { customer: CustomerDetail; editable: boolean }) {
  // The level comes in two forms: levelId preselects the entry in the picker, and levelIdName is
  // the text on screen.
  const { myCustomerNo, levelId, levelIdName, maintainProgress, statusId } = customer;
  const navigation = useNavigation<Navigation>();
  // The picker keeps its own visibility and value, so the panel opens it with a call instead of a
  // prop. The ref is null until the picker is mounted, hence the optional call below.
  const level = useRef<KvFieldPickerHandle>(null);
  const confirm = useConfirm();
  const { edit } = useHeadEdit(myCustomerNo);

  // Nothing is written unless the question is answered with yes. The button is disabled once the
  // status equals invalidStatus, so the same change isn't sent again from a customer already
  // marked.
  const markInvalid = async () => {
    if (await confirm({ title: '标记无效', message: '确认把该客户标记为无效客户？' }))
      edit({ statusId: invalidStatus });
  };

  // The progress is turned into a number for the bar: '3' becomes 3, while a missing or unreadable
  // value gives NaN and falls back to 0.
  return (
    <View style={styles.panel}>
      <DetailCard
        title="线索阶段"
        tips={explained}
        right={
          <View style={styles.right}>
            <Touch disabled={!editable} hitSlop={8} style={styles.level} onPress={() => level.current?.edit(levelId)}>
              <View style={styles.dot} />
              <Txt size={12} color="primary">
                {levelIdName || '暂无'}
              </Txt>
              <ChevronDown size={12} color={colors.primary} />
            </Touch>
            <LearnGuideButton type="stageOfCue" size={14} height={26} paddingR={0} />
          </View>
        }
      >
        <LeadStageBar large top editable current={Number(maintainProgress) || 0} myCustomerNo={myCustomerNo} />
        <View style={styles.buttons}>
          <Button
            label="标记无效"
            kind="outline"
            size="small"
            disabled={!editable || statusId === invalidStatus}
            style={styles.button}
            onPress={markInvalid}
          />
          <Button
            label="写跟进"
            kind="light"
            size="small"
            style={styles.button}
            onPress={() => navigation.push('WriteFollow', { myCustomerNo })}
          />
        </View>
        <KvFieldPicker
          ref={level}
          title="客户等级"
          myCustomerNo={myCustomerNo}
          field="levelId"
          kvKey={dictionary.customerLevel}
        />
      </DetailCard>
    </View>
  );
}

/**
 * Both buttons have flex 1, so they share the width of the row equally.
 */
const styles = StyleSheet.create({
  panel: { backgroundColor: colors.bg },
  right: { flexDirection: 'row', alignItems: 'center' },
  level: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: colors.primary },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
});
