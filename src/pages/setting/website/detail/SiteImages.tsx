import { type ComponentProps, useState } from 'react';
import type { ApplicationRecord, SiteFiles } from '@/api/record/setting/application';
import { CardLogo } from '@/components/form/upload/CardLogo';
import { useWrite } from '@/store/useWrite';
import { iconLook, logoLook } from '../siteFields';

interface SiteImagesProps {
  site: ApplicationRecord;
  isMini: boolean;
  /** It is the twin for phones of a website. */
  isMobile: boolean;
}

/** The pictures of a site, each of them stored as soon as it is chosen. */
export const SiteImages = ({ site, isMini, isMobile }: SiteImagesProps) => (
  <>
    <SiteImageUpload site={site} field="logo" label="白色LOGO" {...logoLook} />
    {!isMini && <SiteImageUpload site={site} field="ico" label="ICO图标" {...iconLook} />}
    <SiteImageUpload site={site} field="bottomLogo" label={isMobile ? '顶部LOGO' : '原色LOGO'} {...logoLook} />
    {!isMini && !isMobile && (
      <SiteImageUpload site={site} field="telecomLicense" label="电信许可证" width={100} height={60} radius={4} />
    )}
  </>
);

interface SiteImageUploadProps extends Omit<ComponentProps<typeof CardLogo>, 'value' | 'changeValue'> {
  site: ApplicationRecord;
  field: keyof SiteFiles;
}

function SiteImageUpload({ site, field, ...look }: SiteImageUploadProps) {
  const stored = site[field];
  // The new picture, shown in place of the one that it replaces until the site has reloaded.
  const [sent, setSent] = useState<{ url: string; replaced?: string }>();
  const { write } = useWrite();
  const save = (url: string) => {
    setSent({ url, replaced: stored });
    write({
      // Each picture is a write of its own, so that one chosen meanwhile isn't held back.
      record: url,
      fetchName: 'applicationUpdate',
      params: { id: site.id, [field]: url },
      final(ok) {
        // Another one may have been chosen meanwhile.
        if (!ok) setSent((shown) => (shown?.url === url ? undefined : shown));
      },
    });
  };
  return <CardLogo {...look} value={sent && sent.replaced === stored ? sent.url : stored} changeValue={save} />;
}
