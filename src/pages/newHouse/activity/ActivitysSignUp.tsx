/*
 * Lists the people who signed up for an activity: the route's parameters serve unchanged as the
 * query, and List loads the applicants and draws a row for each.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ActivityApplicant } from '@/api/record/newHouse/activity';
import { List } from '@/components/list/List';
import { ContactMarks } from '@/components/record/organization/ContactMarks';
import { PersonRow } from '@/components/record/PersonRow';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors, spacings } from '@/components/ui/theme';

/** Who signed up for an activity on one of the firm's sites. */
export function ActivitysSignUp({ route, navigation, title }: ScreenProps<'ActivitysSignUp'>) {
  // Keeps the parameters of the first render, so List gets the same object on each render;
  // parameters that change later are not taken over.
  const [query] = useState(route.params);
  return (
    <Page>
      <Header title={title} goBack={navigation.goBack} />
      <List
        fetchName="activityApplicants"
        params={query}
        translateKeys={['applicantId']}
        rowHeight={70}
        renderItem={(applicant) => <ApplicantRow applicant={applicant} />}
      />
    </Page>
  );
}

/**
 * The person is read from applicantIdInfo, next to the applicantId that List is told to translate.
 * It may be missing, so photo and name are read with `?.`.
 */
const ApplicantRow = ({ applicant: { applicantIdInfo } }: { applicant: ActivityApplicant }) => (
  <PersonRow photo={applicantIdInfo?.photo} name={applicantIdInfo?.name} note="网站用户" style={styles.row}>
    <ContactMarks />
  </PersonRow>
);

/**
 * The height must equal the rowHeight of 70 given to List, border included.
 */
const styles = StyleSheet.create({
  row: { height: 70, marginHorizontal: spacings.page, borderBottomWidth: 1, borderColor: colors.cf6 },
});
