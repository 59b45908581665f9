import { LoginAndPrivacyView } from './LoginAndPrivacyView';
import { useLoginAndPrivacyViewModel } from './useLoginAndPrivacyViewModel';

export function LoginAndPrivacyScreen() {
  return <LoginAndPrivacyView {...useLoginAndPrivacyViewModel()} />;
}
