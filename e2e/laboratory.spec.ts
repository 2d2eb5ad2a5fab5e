/** The virtual laboratory: its subjects, and a simulation. */
import { expect, expectSeen, shot, signIn, test } from './support.ts';

test('a subject chosen, a simulation played, and back', { tag: '@tablet' }, async ({
  page,
  standIn,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
  const choose = async (subject: string) => {
    await page.getByRole('combobox', { name: /^Chọn môn học/ }).click();
    await page.getByRole('menuitem', { name: subject, exact: true }).click();
  };
  await signIn(page, 'lop9');
  await page.getByRole('tab', { name: 'Tự học' }).click();
  // Hidden copies of the text are filtered out, so the click goes to one that can be seen.
  await page.getByText('Phòng thí nghiệm').filter({ visible: true }).last().click();
  await expectSeen(button('Đồ thị hàm số bậc hai'));
  await shot(page, 'laboratory');

  await choose('Vật lý');
  await expectSeen(button('Con lắc đơn'));
  // The choice must narrow the list, not just add to it.
  await expect(button('Đồ thị hàm số bậc hai')).toBeHidden();
  await button('Con lắc đơn').click();
  const simulation = page.getByTestId('simulation').frameLocator('iframe');
  await expectSeen(simulation.getByText('Chu kì 2.01 giây'));
  await shot(page, 'laboratory-simulation');
  await button('Quay lại').click();
  await expectSeen(button('Con lắc đơn'));

  // Opened anew, the drop-down no longer says "Vật lý".
  await button('Quay lại').click();
  await page.getByText('Phòng thí nghiệm').filter({ visible: true }).last().click();
  await expectSeen(button('Đồ thị hàm số bậc hai'));

  // A subject without simulations shows all of them.
  await choose('Sinh học');
  // Four lookups: the first opening, "Vật lý", the second opening, and "Sinh học". The wait
  // matters because the graph is already on screen from before; without it the next line could
  // pass on the old list.
  await expect.poll(() => standIn.log.to('laboratory/find').length).toBe(4);
  await expectSeen(button('Đồ thị hàm số bậc hai'));

  // Set before the laboratory is opened again, so that its lookup runs into the fault.
  standIn.faults.add({ path: '/main/api/laboratory/*', drop: 'request' });
  await button('Quay lại').click();
  await page.getByText('Phòng thí nghiệm').filter({ visible: true }).last().click();
  await expectSeen(page.getByText('Không tải được dữ liệu'));
  await shot(page, 'laboratory-failed');
  // The fault has to go before the button is pressed, or the second try would fail like the first.
  standIn.faults.clear();
  await button('Tải lại dữ liệu').click();
  await expectSeen(button('Đồ thị hàm số bậc hai'));
});
