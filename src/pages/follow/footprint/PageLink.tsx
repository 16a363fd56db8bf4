import { Txt } from '@/components/ui/Txt';
import { WebLink } from '@/components/ui/WebLink';

/** The page that was visited. */
export const PageLink = ({ url }: { url?: string }) =>
  url ? <WebLink url={url} failed="未知url，无法打开" /> : <Txt>—</Txt>;
