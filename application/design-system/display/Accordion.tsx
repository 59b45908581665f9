import type { ReactNode, Ref } from 'react';
import { Pressable, StyleSheet, View, type PressableProps, type ViewProps } from 'react-native';

import { t, type TextKey } from '@/core/translations';

import { Chip } from '../feedback/Chip';
import Icon, { type IconName } from '../foundation/Icon';
import { Text } from '../foundation/Text';
import { colors as palette, useTheme, type ThemeColor } from '../theme';
import { ThemedIcon } from './ThemedIcon';

export const accordionHeaderStatusEnum = { pending: 'Pendente', completed: 'Concluído' } as const;
export type AccordionHeaderStatus = keyof typeof accordionHeaderStatusEnum;

/** The same in every plan line. */
export const accordionThemeConfig = {
  pending: { dark: palette.PRIMARY_DARK, medium: palette.PRIMARY_SHADE_30P, light: palette.PRIMARY_SHADE_12P },
  completed: { dark: palette.GREEN_DARK, medium: palette.GREEN_SHADE_30P, light: palette.GREEN_SHADE_12P },
} satisfies Record<AccordionHeaderStatus, Record<'dark' | 'medium' | 'light', string>>;

export const AccordionHeaderEditStatusEnum = {
  EDITING: 'editing',
  COULD_EDIT: 'could-edit',
  CANNOT_EDIT: 'cannot-edit',
} as const;
export type AccordionHeaderEditStatus =
  (typeof AccordionHeaderEditStatusEnum)[keyof typeof AccordionHeaderEditStatusEnum];

interface Toggle {
  visible?: boolean;
  toggleVisible?: () => void;
}

function Press({
  visible,
  toggleVisible,
  style,
  children,
}: Toggle & Pick<PressableProps, 'style'> & { children: ReactNode }) {
  if (!toggleVisible) return <View style={style as ViewProps['style']}>{children}</View>;
  return (
    <Pressable role="button" aria-expanded={Boolean(visible)} onPress={() => toggleVisible()} style={style}>
      {children}
    </Pressable>
  );
}

function Chevron({ visible, size, color }: { visible?: boolean; size: number; color?: string }) {
  const { colors } = useTheme();
  return (
    <Icon name={visible ? 'expand-less-filled' : 'expand-more-filled'} size={size} color={color ?? colors.PRIMARY} />
  );
}

export interface AccordionHeaderProps extends Toggle {
  title?: string;
  titleSize?: number;
  titleColor?: ThemeColor;
  titleBold?: boolean;
  subTitle?: string;
  subTitleSize?: number;
  iconColor?: string;
}

function Header({
  title,
  titleSize = 16,
  titleColor = 'GRAY_PLACEHOLDER',
  titleBold = true,
  subTitle,
  subTitleSize = 20,
  visible,
  toggleVisible,
  iconColor,
}: AccordionHeaderProps) {
  return (
    <Press visible={visible} toggleVisible={toggleVisible} style={styles.header}>
      <View style={styles.wide}>
        <Text size={titleSize} color={titleColor} weight={titleBold ? 600 : 400}>
          {title}
        </Text>
        {subTitle ? (
          <Text size={subTitleSize} color="GRAY_DARK">
            {subTitle}
          </Text>
        ) : null}
      </View>
      <Chevron visible={visible} size={32} color={iconColor} />
    </Press>
  );
}

function CustomHeader({
  title,
  titleSize = 16,
  titleColor = 'GRAY_DARK',
  titleBold = false,
  visible,
  toggleVisible,
  iconColor,
  children,
}: Omit<AccordionHeaderProps, 'subTitle' | 'subTitleSize'> & { children?: ReactNode }) {
  return (
    <Press visible={visible} toggleVisible={toggleVisible} style={styles.custom}>
      <View style={styles.row}>
        <Text size={titleSize} color={titleColor} weight={titleBold ? 600 : 400} style={styles.wide}>
          {title}
        </Text>
        <Chevron visible={visible} size={32} color={iconColor} />
      </View>
      {children}
    </Press>
  );
}

interface HeaderWithIconProps extends Toggle {
  title: string;
  icon: IconName;
  isBasicIcon?: boolean;
  noHorizontalPadding?: boolean;
}

function HeaderWithIcon({
  title,
  icon,
  visible,
  toggleVisible,
  isBasicIcon,
  noHorizontalPadding,
}: HeaderWithIconProps) {
  const { colors } = useTheme();
  return (
    <Press visible={visible} toggleVisible={toggleVisible} style={[styles.header, noHorizontalPadding && styles.flush]}>
      {isBasicIcon ? (
        <Icon name={icon} size={18} color={colors.PRIMARY} />
      ) : (
        <ThemedIcon name={icon} size={18} iconSize={18} />
      )}
      <Text color="GRAY_DARK" size={16} style={styles.wide}>
        {title}
      </Text>
      <Chevron visible={visible} size={24} />
    </Press>
  );
}

interface HeaderWithStatusProps extends Toggle {
  title: string;
  status: AccordionHeaderStatus;
  removeIcon?: boolean;
}

function HeaderWithStatus({ title, visible, status, toggleVisible, removeIcon = false }: HeaderWithStatusProps) {
  const { dark, medium, light } = accordionThemeConfig[status];
  return (
    <Press
      visible={visible}
      toggleVisible={toggleVisible}
      style={[styles.header, styles.band, visible && styles.open, { backgroundColor: light, borderBottomColor: dark }]}
    >
      <Text size={20} weight={600} customColor={dark} style={styles.wide}>
        {title}
      </Text>
      <Chip chipTheme="info" size="small" conatinerStyles={{ backgroundColor: medium }} labelStyles={{ color: dark }}>
        {accordionHeaderStatusEnum[status]}
      </Chip>
      {!removeIcon && <Chevron visible={visible} size={24} color={dark} />}
    </Press>
  );
}

interface HeaderWithEditProps {
  ref?: Ref<View>;
  title: string;
  status: AccordionHeaderEditStatus;
  onEdit?: () => void;
  editLabel?: TextKey;
}

function HeaderWithEdit({ ref, title, status, onEdit, editLabel = 'COMMON.EDIT' }: HeaderWithEditProps) {
  const { colors } = useTheme();
  const editable = status === AccordionHeaderEditStatusEnum.COULD_EDIT;
  return (
    <Pressable
      ref={ref}
      {...(editable
        ? { role: 'button', onPress: () => onEdit?.() }
        : { role: 'heading', 'aria-level': 2, tabIndex: -1 })}
      style={[
        styles.header,
        styles.band,
        { backgroundColor: colors.PRIMARY_SHADE_12P, borderBottomColor: colors.PRIMARY_DARK },
      ]}
    >
      <Text size={20} weight={600} color="PRIMARY_DARK" style={styles.wide}>
        {title}
      </Text>
      {editable && (
        <Text weight={600} color="PRIMARY_DARK">
          {t(editLabel)}
        </Text>
      )}
    </Pressable>
  );
}

/** Closed, it takes no room, yet keeps what its children hold. */
function Content({
  visible,
  noPadding = false,
  children,
}: {
  visible?: boolean;
  noPadding?: boolean;
  children?: ReactNode;
}) {
  return <View style={[!noPadding && styles.content, !visible && styles.hidden]}>{children}</View>;
}

export function Accordion({ style, ...others }: ViewProps) {
  return <View style={[styles.container, style]} {...others} />;
}
Accordion.Header = Header;
Accordion.CustomHeader = CustomHeader;
Accordion.HeaderWithIcon = HeaderWithIcon;
Accordion.HeaderWithStatus = HeaderWithStatus;
Accordion.HeaderWithEdit = HeaderWithEdit;
Accordion.Content = Content;

const styles = StyleSheet.create({
  container: { width: '100%' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, width: '100%', minHeight: 48, padding: 16 },
  flush: { paddingHorizontal: 0 },
  band: { borderBottomWidth: 1 },
  open: { marginBottom: 16 },
  custom: { padding: 16, minHeight: 48 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  wide: { flex: 1 },
  content: { paddingHorizontal: 16, paddingBottom: 16 },
  hidden: { display: 'none' },
});
