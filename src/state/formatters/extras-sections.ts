/*
 * Arranges the extras of a booking for display in two ways. `buildExtraSection` makes the sections
 * of the extras screen for one of its two steps, and small builders fill in each section, with a
 * line of text where there is nothing to list. `getFormattedExtrasData` groups the extras for the
 * review by how they came into the booking. Texts are translated at each call, so the results hold
 * finished titles.
 */
import type { Extra } from '@/client-library/records';
import type { FormattedExtras } from '@/client-library/utils/reservation-extras';
import { tx } from '@/localization';
import type { ExtrasSectionKey } from '../constants/booking';
import type { FormattedExtrasDataType } from '../constants/extras';
import { ExtraStatus } from '../constants/extras';

/** An extra, or a line of text in the place of one. */
export type SectionItem = Pick<Extra, 'name'> & Partial<Extra>;

/** A part of the extras screen, whose first step is for protections and whose second is for equipment. */
export interface ExtrasSection {
  key: ExtrasSectionKey;
  title: string;
  /**
   * A placeholder has only a `name`, so code that reads other fields must expect them to be
   * absent.
   */
  data: SectionItem[];
  /**
   * Absent for adaptive equipment, which can appear in either step.
   */
  step?: 1 | 2;
  canExpand?: boolean;
  footer?: boolean;
  banner?: string;
  /**
   * Whether the choice can be changed, set for the sections that show a selection or a
   * placeholder.
   */
  showModify?: boolean;
  noOptionalSection?: boolean;
  selectedSection?: boolean;
  isOnlyMandatoryOrIncludedPP?: boolean;
}

/**
 * The first step exists only when there are protections. Without them the result is the same for
 * both steps: a placeholder for protections, then the equipment.
 */
export function buildExtraSection(
  { insurance, equipment }: FormattedExtras,
  isShowingFirstStep: boolean,
): ExtrasSection[] {
  // Adaptive equipment is taken out of the usual list, so no item appears in both sections.
  const adaptive = equipment.all.filter(({ adaptive_equipment }) => adaptive_equipment);
  const usual = equipment.all.filter(({ adaptive_equipment }) => !adaptive_equipment);
  const adaptiveSections = adaptive.length > 0 ? [adaptiveEquipment(adaptive)] : [];
  const offersProtections = insurance.all.length > 0;

  if (isShowingFirstStep && offersProtections) {
    const sections = [protections(insurance.all)];
    // With usual equipment on offer, this step shows protections alone. Without it, the equipment
    // placeholder and any adaptive section are added here already.
    return usual.length > 0 ? sections : [...sections, noEquipment(), ...adaptiveSections];
  }
  // The usual equipment section is present even when its list is empty, while the adaptive one is
  // left out when it has no items.
  return [
    offersProtections ? chosenProtections(insurance) : noProtections(),
    usualEquipment(usual),
    ...adaptiveSections,
  ];
}

/** What the renter can have or has to take. */
const offered: readonly string[] = [ExtraStatus.INCLUDED, ExtraStatus.MANDATORY, ExtraStatus.OPTIONAL];

/**
 * The status matters only for adaptive items, which must be included, mandatory or optional.
 * Others stay whatever their status.
 */
const protections = (all: Extra[]): ExtrasSection => ({
  key: 'optional_products',
  title: tx('reservation_extras_protection_header'),
  data: all.filter(({ adaptive_equipment, status }) => !adaptive_equipment || offered.includes(status)),
  canExpand: false,
  step: 1,
  footer: false,
});

const noProtections = (): ExtrasSection => ({
  key: 'optional_selected_protections',
  title: tx('reservation_extras_protection_header'),
  data: [{ name: tx('reservation_extras_item_protection_placeholder_text') }],
  footer: false,
  showModify: false,
  step: 1,
  noOptionalSection: true,
  selectedSection: true,
});

/**
 * The flags look at all protections, not just the selected ones. With one INCLUDED and one
 * MANDATORY, all three are true; adding an OPTIONAL one turns `noOptionalSection` and
 * `isOnlyMandatoryOrIncludedPP` false. Both use `every`, which is true for an empty list, but
 * `buildExtraSection` calls this only when there are protections.
 */
const chosenProtections = ({ all, selected }: FormattedExtras['insurance']): ExtrasSection => ({
  key: 'optional_selected_protections',
  title: tx('reservation_extras_protection_header'),
  data: selected.length > 0 ? selected : [{ name: tx('extras_protections_no_selections_message') }],
  showModify: all.some(({ status }) => offered.includes(status)),
  step: 1,
  selectedSection: true,
  noOptionalSection: all.every(({ status }) => status !== ExtraStatus.OPTIONAL),
  isOnlyMandatoryOrIncludedPP: all.every(
    ({ status }) => status === ExtraStatus.MANDATORY || status === ExtraStatus.INCLUDED,
  ),
});

const usualEquipment = (data: Extra[]): ExtrasSection => ({
  key: 'optional_equipment',
  title: tx('reservation_extras_equipment_header'),
  data,
  canExpand: false,
  step: 2,
  footer: false,
});

/**
 * Stands in for the usual equipment in the first step, under a key of its own. The second step
 * uses 'optional_equipment' even for an empty list.
 */
const noEquipment = (): ExtrasSection => ({
  key: 'optional_selected_equipments',
  title: tx('reservation_extras_equipment_header'),
  data: [{ name: tx('reservation_extras_item_equipment_placeholder_text') }],
  showModify: false,
  step: 2,
  noOptionalSection: true,
  selectedSection: true,
});

const adaptiveEquipment = (data: Extra[]): ExtrasSection => ({
  key: 'optional_adaptive_equipment',
  title: tx('extras_adaptive_equipment_section_title'),
  data,
  banner: tx('extras_adaptive_equipment_section_banner'),
  footer: false,
  canExpand: true,
});

/** A group of extras at the review. */
export interface ExtrasDataSection {
  type: FormattedExtrasDataType;
  title: string;
  data: Extra[];
}

/** Only groups that hold something. */
export function getFormattedExtrasData(extras: FormattedExtras): ExtrasDataSection[] {
  // Takes one group from each kind, in the order equipment, fuel, insurance, and keeps the given
  // statuses. An INCLUDED extra that is also in the `selected` group is therefore not listed among
  // the added ones.
  const gather = (group: FormattedExtrasDataType, ...statuses: Extra['status'][]) =>
    [extras.equipment, extras.fuel, extras.insurance].flatMap(kind =>
      kind[group].filter(({ status }) => statuses.includes(status)),
    );
  const sections: ExtrasDataSection[] = [
    {
      type: 'selected',
      title: tx('reservation_review_added_extras_section_title'),
      data: gather('selected', ExtraStatus.OPTIONAL, ExtraStatus.WAIVED),
    },
    {
      type: 'included',
      title: tx('reservation_review_incl_extras_section_title'),
      data: gather('included', ExtraStatus.INCLUDED),
    },
    {
      type: 'mandatory',
      title: tx('reservation_review_mand_extras_section_title'),
      data: gather('mandatory', ExtraStatus.MANDATORY),
    },
  ];
  return sections.filter(({ data }) => data.length > 0);
}
