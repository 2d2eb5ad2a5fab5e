/*
 * Renders the profile screen with a token and a played server to check how place ids in the claims
 * are read, both when they mean no choice and when they are written in different ways.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { playServer, renderScreen } from '@/components/common/testing/renderScreen';
import { tokenWith } from '@/shared/testing/token';
import { ChangeProfileDetail } from './ChangeProfileDetail';

// Each value ends as NONE: "-1" by its number, null because it counts as 0. The exact list of
// requests proves that the provinces alone were fetched.
test.each([-1, '-1', '', null])(
  'without a province (%j) no districts are asked for',
  async none => {
    const asked = playServer({ province: [{ cityId: 1, cityName: 'Hà Nội' }], district: [] });
    const claims = { userId: 'u1', ProvinceId: none, DistrictId: none, SchoolId: none };
    await renderScreen(ChangeProfileDetail, { token: tokenWith(claims) });
    await waitFor(() => expect(asked).toEqual(['GET api/common/province']));
    expect(screen.getByRole('combobox', { name: 'Quận/Huyện: Chọn Quận/Huyện' })).toBeTruthy();
  },
);

// "01" has to find cityId 1, which works because the picker also compares ids as numbers.
test.each([1, '1', '01'])('the province %j shows its name', async ProvinceId => {
  playServer({ province: [{ cityId: 1, cityName: 'Hà Nội' }], district: [] });
  const claims = { userId: 'u1', ProvinceId };
  await renderScreen(ChangeProfileDetail, { token: tokenWith(claims) });
  expect(await screen.findByRole('combobox', { name: 'Tỉnh/Thành Phố: Hà Nội' })).toBeTruthy();
});
