/*
 * Shows the address in a frame without a border that fills its container.
 */
import type { WebPageProps } from './types';

export const WebPage = ({ url }: WebPageProps) => (
  <iframe src={url} title="网页" style={{ width: '100%', height: '100%', border: 0 }} />
);
