import { render, screen } from '@testing-library/react-native';
import { Account } from './Account';

test('a name that is too long keeps its end, which may be all that tells two accounts apart', () => {
  const name = 'Smith & Daughters Bakery and Café, Newcastle upon Tyne';
  render(<Account account={{ name, provider: 'facebook', picture: null }} showName />);
  expect(screen.getByText(name).props).toMatchObject({ numberOfLines: 1, ellipsizeMode: 'middle' });
});
