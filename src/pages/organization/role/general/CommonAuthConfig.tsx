/*
 * Lays out the general rules of a role on one screen. The role is loaded by its id and its
 * roleAuthConfig is parsed into rules, which every row and card receives together with roleId and
 * locked. Each of them picks its own field and writes that back by itself, so the page has no
 * common save button.
 */
import type { RoleAuthConfig } from '@/api/record/organization/role';
import { readJson } from '@/api/value/readJson';
import { CardSkeleton } from '@/components/list/skeleton/CardSkeleton';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Sections } from '@/components/ui/screen/Sections';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors } from '@/components/ui/theme';
import { useRole } from '../useRole';
import { useRoleLock } from '../useRoleLock';
import { ConvertLimitCard } from './ConvertLimitCard';
import { HighRiskNotifyCard } from './HighRiskNotifyCard';
import { QuantitySettingRow } from './QuantitySettingRow';
import type { RuleProps } from './RuleProps';
import { SettingSwitchRow } from './SettingSwitchRow';
import { TrackRequirementCard } from './TrackRequirementCard';

/**
 * The ten characters are only told in words here. The switch stores no more than on or off, so
 * this text must be kept in step by hand if the minimum changes.
 */
const followUpTip = '勾选后，必须手写跟进才能拨打下一组客户，跟进字数10字以上';

/** The rules that hold for all members of a role, whatever they may open. */
export function CommonAuthConfig({ route, navigation }: ScreenProps<'CommonAuthConfig'>) {
  const { id: roleId } = route.params;
  const role = useRole({ roleId });
  // Hooks must run at each render, so this one is also called while role.data is still undefined.
  // Any truthy answer locks the rules.
  const locked = Boolean(useRoleLock(role.data));
  // Built again at each render, so newly loaded rules reach all the cards at once. A field may be
  // missing, and each card then has its own default: the two permission switches at the end start
  // as on, the follow-up switch as off.
  const shared: RuleProps = { roleId, rules: readJson<RoleAuthConfig>(role.data?.roleAuthConfig), locked };
  return (
    <Page backgroundColor={colors.bg}>
      <Header title="通用设置" goBack={navigation.goBack} />
      <WhenLoaded record={role} skeleton={<CardSkeleton />}>
        <ScrollView contentContainerStyle={{ paddingBottom: 40 }}>
          <Sections>
            <QuantitySettingRow {...shared} title="最多可拥有私客(条)" field="privateMcLimit" />
            <ConvertLimitCard {...shared} />
            <SettingSwitchRow {...shared} title="强制拨打限制" tips={followUpTip} field="followUpLimit" />
            <HighRiskNotifyCard {...shared} />
            <TrackRequirementCard {...shared} title="私客跟踪要求" field="privateMcTrack" />
            <TrackRequirementCard {...shared} title="公客跟踪要求" field="publicMcTrack" />
            <SettingSwitchRow {...shared} initially title="APP相册权限" field="cameraLimit" />
            <SettingSwitchRow {...shared} initially title="APP通讯录权限" field="contactsLimit" />
          </Sections>
        </ScrollView>
      </WhenLoaded>
    </Page>
  );
}
