/*
 * Draws the WeChat button from what its caller passes in and keeps no state.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { PillButton } from '@/components/ui/PillButton';
import { colors } from '@/components/ui/theme';
import { WechatIcon } from './parts/WechatIcon';

interface WechatLoginButtonProps {
  login(): void;
  busy: boolean;
}

/**
 * While busy, the button is disabled and a spinner replaces the icon; both measure 24, so the
 * label keeps its place.
 */
export function WechatLoginButton({ login, busy }: WechatLoginButtonProps) {
  return (
    <PillButton
      label="微信登录/注册"
      icon={
        busy ? (
          <ActivityIndicator size={24} color={colors.cf} />
        ) : (
          <WechatIcon size={24} color={colors.cf} ground="#4DB3FF" />
        )
      }
      disabled={busy}
      onPress={login}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({ button: { marginHorizontal: 32 } });
