/*
 * Connects the fee sharing editor to a stored site, splitting the saved text into parts for it.
 */
import type { ApplicationRecord } from '@/api/record/setting/application';
import { partsOf } from '@/api/value/partsOf';
import { useWrite } from '@/store/useWrite';
import { FeeShareEditor } from '../FeeShareEditor';
import { siteShareChange } from '../siteChange';

/** How the fees of one of the platform's sites are shared. */
export function FeeShareSection({ site: { id, shareFee } }: { site: ApplicationRecord }) {
  const { write } = useWrite();
  return (
    <FeeShareEditor
      value={partsOf(shareFee)}
      site={{
        id,
        // The editor may bring its own `send`; without one the change goes through this
        // component's `write`.
        change: (change, send = write) => send(siteShareChange(id, change)),
      }}
    />
  );
}
