/*
 * Turns a loaded viewing into the sections of its page and the tabs for them. `tabs` sets the
 * order and the labels, `elements` gives each key its card, and the two are joined at the end.
 * What the user may do is worked out here once and handed down to the cards.
 */
import type { ReactNode } from 'react';
import { useAppInfo } from '@/store/useAppInfo';
import { useAttachmentRight } from '../attachment/useAttachmentRight';
import { isEditable } from '../isEditable';
import { TakeApprovalCard } from './approval/TakeApprovalCard';
import { TakeAttachmentCard } from './card/TakeAttachmentCard';
import { TakeCompanionCard } from './card/TakeCompanionCard';
import { TakeCustomerCard } from './card/TakeCustomerCard';
import { TakeHouseCard } from './card/TakeHouseCard';
import { TakeLogCard } from './card/TakeLogCard';
import { TakeLookInfoCard } from './card/TakeLookInfoCard';
import { TakeRecordingCard } from './card/TakeRecordingCard';
import { TakeSignCard } from './card/TakeSignCard';
import { TakeTraceCard } from './card/TakeTraceCard';
import { TakeViewerCard } from './card/TakeViewerCard';
import { DeleteTakeButton } from './DeleteTakeButton';
import type { LoadedViewing } from './useViewing';
import { useViewingEdit } from './useViewingEdit';

/**
 * The order here is the order on the page. `as const` keeps the keys as literal types, so
 * `elements` must have an entry for each: a tab added without one doesn't compile.
 */
const tabs = [
  { key: 'approval', label: '审批情况' },
  { key: 'customer', label: '客户信息' },
  { key: 'house', label: '带看房源' },
  { key: 'info', label: '带看信息' },
  { key: 'recording', label: '带看录音' },
  { key: 'viewer', label: '带看人' },
  { key: 'companion', label: '陪看人' },
  { key: 'attachment', label: '附件资料' },
  { key: 'sign', label: '带看签到' },
  { key: 'trace', label: '带看轨迹' },
  { key: 'log', label: '操作分析' },
] as const;

interface Section {
  key: string;
  /**
   * Left out for a section that no tab leads to, such as the delete button.
   */
  tab?: string;
  element: ReactNode;
}

/** The tabs with the types that the page's tab strip takes. */
const strip: { key: string; label: string }[] = [...tabs];

/** The sections of a viewing's page, from the top, and the tabs that lead to them. */
export function useViewingSections({ record, log }: LoadedViewing) {
  const { data: viewing, names } = record;
  // This hook and the two below stand before the early return, because React needs the same hooks
  // in each render. They therefore also run without a viewing, which is why the id falls back to
  // an empty text.
  const isAdmin = useAppInfo((info) => info.isAdmin);
  const seesAttachments = useAttachmentRight(viewing);
  const change = useViewingEdit(viewing?.lookId ?? '');
  if (!viewing) return { tabs: strip, sections: [] };

  const editable = isEditable(viewing);
  // Some cards take the function itself in place of a flag; undefined tells them that nothing can
  // be changed.
  const edit = editable ? change : undefined;
  const elements: Record<(typeof tabs)[number]['key'], ReactNode> = {
    approval: <TakeApprovalCard viewing={viewing} names={names} />,
    customer: <TakeCustomerCard viewing={viewing} edit={edit} />,
    house: <TakeHouseCard viewing={viewing} edit={edit} />,
    info: <TakeLookInfoCard viewing={viewing} editable={editable} />,
    recording: <TakeRecordingCard viewing={viewing} editable={editable} />,
    viewer: <TakeViewerCard viewing={viewing} />,
    companion: <TakeCompanionCard viewing={viewing} names={names} editable={editable} />,
    attachment: seesAttachments && <TakeAttachmentCard viewing={viewing} editable={editable} />,
    sign: <TakeSignCard viewing={viewing} names={names} editable={editable} />,
    trace: <TakeTraceCard viewing={viewing} />,
    log: <TakeLogCard lookId={viewing.lookId} log={log} />,
  };
  // A falsy element leaves its section out: without the right to see attachments that entry is
  // `false`, and the customer's section, say, is still added.
  const sections: Section[] = tabs.flatMap(({ key, label }) =>
    elements[key] ? { key, tab: label, element: elements[key] } : [],
  );
  // Pushed last, so it stands at the bottom, and only for an admin while the viewing can still be
  // edited.
  if (isAdmin && editable)
    sections.push({ key: 'delete', element: <DeleteTakeButton lookId={viewing.lookId} record={record} log={log} /> });
  return { tabs: strip, sections };
}
