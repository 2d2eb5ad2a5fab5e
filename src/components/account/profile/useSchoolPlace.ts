import { useState } from 'react';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { accountApi } from '@/store/account/api';
import type { PlaceId } from '@/store/account/types';
import type { UserClaims } from '@/store/user/claims';
import { mapDistrictData, mapProvinceData, mapSchoolsData, NONE, type Option } from './options';

const LEVEL = 3;

/** The options below a choice: those of another one never show, and none are asked for no choice. */
const useOptions = (key: PlaceId, ask: () => Promise<Option[]>) => {
  const { data = [], state, reload } = useLoaded(key === NONE ? undefined : String(key), ask);
  return { data, onEmpty: state === 'failed' ? reload : undefined };
};

/** Kept as the token has it: ids needn't be numbers, and go back to the service as they came. */
const idOf = (claim: PlaceId = NONE): PlaceId => ([0, NONE].includes(Number(claim)) ? NONE : claim);

/** Province, district and school: each list follows the choice above it. */
export const useSchoolPlace = (claims: UserClaims) => {
  const [province, setProvince] = useState(() => idOf(claims.provinceId));
  const [district, setDistrict] = useState(() => idOf(claims.districtId));
  const [school, setSchool] = useState(() => idOf(claims.schoolId));

  const provinces = useOptions('all', async () =>
    mapProvinceData(await accountApi.getListProvince({})),
  );
  const districts = useOptions(province, async () =>
    mapDistrictData(await accountApi.getDistrictes({ provinceId: province })),
  );
  const schools = useOptions(district, async () =>
    mapSchoolsData(await accountApi.getListSchool({ districtId: district, level: LEVEL })),
  );

  const chooseProvince = (id: PlaceId) => {
    // The same one again must not wipe what was chosen below it.
    if (String(id) === String(province)) return;
    setProvince(id);
    setDistrict(NONE);
    setSchool(NONE);
  };

  return {
    ids: { ProvinceId: province, DistrictId: district, SchoolId: school },
    province: { ...provinces, value: province, onValueChange: chooseProvince },
    district: { ...districts, value: district, onValueChange: setDistrict },
    school: { ...schools, value: school, onValueChange: setSchool },
  };
};
