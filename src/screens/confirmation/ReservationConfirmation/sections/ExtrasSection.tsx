import type { ExtrasDataSection } from '@/state/formatters/extras-sections';

export interface ExtrasSectionProps {
  formattedExtrasData: ExtrasDataSection[];
}

export const ExtrasSection = (_props: ExtrasSectionProps) => null;
