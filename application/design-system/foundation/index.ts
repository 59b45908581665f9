export { Aside } from './Aside';
export { Button, type ButtonProps, type ButtonVariation } from './Button';
export { default as CrvDivider } from './CrvDivider';
export { default as Icon, default as AnimatedIcon, type IconName } from './Icon';
export { IconButton } from './IconButton';
export { later } from './later';
export { Loading, LoadingBox } from './Loading';
export { appWidth } from './appWidth';
export { normalize } from './normalize';
export { NoticeText } from './NoticeText';
export { Picture } from './Picture';
export { SafeBottomAreaView } from './SafeBottomAreaView';
export { Spacer, SpacerVertical } from './Spacer';
export { PaperBox } from './PaperBox';
export { Spinner } from './Spinner';
export { fontFamily, Text, type TextProps } from './Text';
export { PressedWhole, Together } from './Together';
export { TouchReach } from './TouchReach';
export { useAnnouncement, useFoundCount, useSaid } from './useAnnouncement';
export { useDebouncedCallback } from './useDebouncedCallback';
export { useHeldHeight } from './useHeldHeight';
export { useLargeLetters } from './useLargeLetters';
export { SendingArea } from './SendingArea';
export { useWaiting } from './useWaiting';
export { Images } from '@/assets/images';
export { useAppFonts } from '@/assets/fonts/useAppFonts';
export { ansSeal, cardFooter, companyLogo, onboardingImages } from '@companies/RirudIvir/images';
export {
  default as CustomCard,
  billingColorsEnum,
  CardType,
  mappedBillingColors,
  type CustomCardProps,
} from './CustomCard';
export { About, useWholeName } from './About';
export { CustomHeader } from './CustomHeader';
export { GeneralFab, ReportBugFab, ScrollFab } from './Fabs';
export { FooterBox } from './FooterBox';
export { default as FooterLabels } from './FooterLabels';
export { default as Layout, type LayoutProps } from './Layout';
export * from './LayoutStyles';
export { openLink } from './openLink';
export { say } from './say';
export { RadioBox } from './RadioBox';
export { InSight } from './InSight';
export { SightProvider, useComesIntoSight, useFaultFinder, useFaultInSight, useSight } from './sight';
export { wordsOf } from './Text';
export { Title } from './Title';
export { useShowFab } from './useShowFab';
export { forgetPress } from './wayBack';
export { default as WarningAlert, type WarningAlertProps } from './WarningAlert';
export { CustomRowInHeaderInfoTypeEnum, CustomRowInHeaderInfoVariation, Header, HeaderDetails } from './Header';
