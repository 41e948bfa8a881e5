import { screen, userEvent } from '@testing-library/react-native';
import { linkingProvider } from '../device/linkingProvider';
import { useNavigation } from '../screens/useNavigation';
import { renderInApp } from '../testing';
import { PartnerReachCard } from './PartnerReachCard';

jest.mock('../screens/useNavigation');

const partner = {
  id: 7,
  name: 'Lee',
  simpleFullName: 'Ann Lee',
  mobilePhone: '',
  fixedPhone: '0123',
  mainAddress: { id: 1, fullName: '1 Main Street' },
};

test.each([
  ['client', false, 'Lee', ['ClientDetailsScreen', { idClient: 7 }], []],
  ['contact', true, 'Ann Lee', ['ContactDetailsScreen', { idContact: 7 }], ['0123']],
])('a %s opens where it is kept, and only a contact is called', async (...row) => {
  const [, isContact, name, opened, called] = row;
  const navigate = jest.fn();
  jest.mocked(useNavigation).mockReturnValue({ navigate } as any);
  const call = jest.spyOn(linkingProvider, 'openCallApp').mockResolvedValue();
  const openMap = jest.spyOn(linkingProvider, 'openMapApp').mockResolvedValue();
  call.mockClear();

  await renderInApp(
    <PartnerReachCard
      partner={partner}
      isContact={isContact}
      mapText="Base_Edit"
      callText="Base_Confirm"
    />,
  );
  await userEvent.press(screen.getByText(name));
  expect(navigate).toHaveBeenCalledWith(...opened);
  await userEvent.press(screen.getByLabelText('Edit'));
  expect(openMap).toHaveBeenCalledWith('1 Main Street');
  for (const button of screen.queryAllByLabelText('Confirm')) await userEvent.press(button);
  expect(call.mock.calls.flat()).toEqual(called);
});
