/*
 * Turns provinces, districts and schools into the label and value pairs a picker shows, each list
 * closed by a NONE row.
 */
import type { District, Province, School } from '@/store/account/types';

export interface Option {
  label: string;
  value: number;
}

/** Nothing is chosen. */
export const NONE = -1;

/**
 * Appends the NONE row even to an empty result, so a loaded list has at least one row. PickerField
 * supplies its label.
 */
const mapped =
  <Row>(optionOf: (row: Row) => Option) =>
  (rows: readonly Row[]): Option[] => [...rows.map(optionOf), { label: '', value: NONE }];

export const mapProvinceData = mapped(({ cityId, cityName }: Province) => ({
  label: cityName,
  value: cityId,
}));
export const mapDistrictData = mapped(({ districtId, districtName }: District) => ({
  label: districtName,
  value: districtId,
}));
export const mapSchoolsData = mapped(({ schoolId, schoolName }: School) => ({
  label: schoolName,
  value: schoolId,
}));
