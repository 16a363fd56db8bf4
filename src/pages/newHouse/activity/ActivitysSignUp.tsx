import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ActivityApplicant } from '@/api/record/newHouse/activity';
import { List } from '@/components/list/List';
import { ContactMarks } from '@/components/record/organization/ContactMarks';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, spacings } from '@/components/ui/theme';

/** Who signed up for an activity on one of the firm's sites. */
export function ActivitysSignUp({ route, navigation, title }: ScreenProps<'ActivitysSignUp'>) {
  const [query] = useState(route.params);
  return (
    <Page>
      <Header title={title} goBack={navigation.goBack} />
      <List
        fetchName="activityApplicants"
        params={query}
        translateKeys={['applicantId']}
        itemHeight={70}
        fixedHeight
        renderItem={(applicant) => <ApplicantRow applicant={applicant} />}
      />
    </Page>
  );
}

const ApplicantRow = ({ applicant: { id, applicantIdInfo } }: { applicant: ActivityApplicant }) => (
  <View style={styles.row}>
    <Avatar size={40} photo={applicantIdInfo?.photo} owner={id} />
    <View style={styles.texts}>
      <Txt numberOfLines={1}>{applicantIdInfo?.name || '—'}</Txt>
      <Txt size={12} color="c9">
        网站用户
      </Txt>
    </View>
    <ContactMarks />
  </View>
);

const styles = StyleSheet.create({
  row: {
    height: 70,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: spacings.page,
    borderBottomWidth: 1,
    borderColor: colors.cf6,
  },
  texts: { flex: 1, gap: 4 },
});
