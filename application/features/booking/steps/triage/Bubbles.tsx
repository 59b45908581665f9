import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, CrvDivider, Images, Picture, Text, useAnnouncement, useProgress } from '@/design-system';
import { useTheme } from '@/design-system';

import type { Answer, BotLine } from './script';

/** Lets its content appear from a little below. */
function Entering({ duration, children }: { duration: number; children: ReactNode }) {
  const progress = useProgress(true, { opening: duration });
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [20, 0] });
  return (
    <Animated.View style={[styles.row, { opacity: progress, transform: [{ translateY }] }]}>{children}</Animated.View>
  );
}

const withSlashes = (text: string) => text.replaceAll('**', '').replaceAll('&#x2F;', '/');

/** Draws a text in which the marks of the dictionary stand for bold words only. */
function Marked({ before, children }: { before?: string; children: string }) {
  return (
    <Text before={before} size={14} color="GRAY_SECONDARY">
      {children.split(/(\*\*.+?\*\*)/).map((piece, index) => (
        <Text key={index} size={14} color="GRAY_SECONDARY" weight={/^\*\*.+\*\*$/.test(piece) ? 600 : 400}>
          {withSlashes(piece)}
        </Text>
      ))}
    </Text>
  );
}

interface BotProps {
  line: BotLine;
  /** Only the latest message has it, because the others can't be answered any more. */
  onAnswer?: (answer: Answer) => void;
}

export function BotResponse({ line: { text, more, answers = [], hasDivider }, onAnswer }: BotProps) {
  const { colors } = useTheme();
  const speaker = t('SCHEDULE_SCRIPT.ASSISTANT');
  useAnnouncement([text, more && withSlashes(more)].filter(Boolean).join(' '));
  return (
    <Entering duration={300}>
      <Picture image={Images.bot.logo} alt="" />
      <View style={[styles.bubble, { backgroundColor: colors.WHITE }]}>
        {text ? (
          <Text before={speaker} size={18} weight={600} bold color="GRAY_DARK">
            {text}
          </Text>
        ) : null}
        {more ? <Marked before={text ? undefined : speaker}>{more}</Marked> : null}
        {onAnswer &&
          answers.map((answer, index) => (
            <View key={answer.label}>
              <Button mode={answer.look} onPress={() => onAnswer(answer)}>
                {answer.label}
              </Button>
              {(answer.look === 'text' ? index < answers.length - 1 : hasDivider && index === 0) && (
                <CrvDivider spacing={4} />
              )}
            </View>
          ))}
      </View>
    </Entering>
  );
}

export function BeneficiaryResponse({ message }: { message: string }) {
  const { colors } = useTheme();
  return (
    <Entering duration={150}>
      <View style={[styles.bubble, { backgroundColor: colors.PRIMARY_INFO_60 }]}>
        <Text before={t('SCHEDULE_SCRIPT.MEMBER')} weight={600} bold color="BLUE_TEXT_DARK">
          {message}
        </Text>
      </View>
      <Picture image={Images.bot.user} alt="" />
    </Entering>
  );
}

/** Shows that the next message is being written. */
export function TypingBubble() {
  const { colors } = useTheme();
  return (
    <Entering duration={300}>
      <Picture image={Images.bot.logo} alt="" />
      <View
        role="progressbar"
        aria-label={t('COMMON.LOADING')}
        style={[styles.bubble, styles.dots, { backgroundColor: colors.WHITE }]}
      >
        {[0, 1, 2].map((place) => (
          <Dot key={place} delay={place * 150} color={colors.GRAY_SECONDARY} />
        ))}
      </View>
    </Entering>
  );
}

function Dot({ delay, color }: { delay: number; color: string }) {
  const [height] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const move = (toValue: number) =>
      Animated.timing(height, {
        toValue,
        duration: 300,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: Platform.OS !== 'web',
      });
    const bouncing = Animated.sequence([Animated.delay(delay), Animated.loop(Animated.sequence([move(-5), move(0)]))]);
    bouncing.start();
    return () => bouncing.stop();
  }, [height, delay]);
  return <Animated.View style={[styles.dot, { backgroundColor: color, transform: [{ translateY: height }] }]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, alignItems: 'flex-start' },
  bubble: { flex: 1, gap: 8, padding: 16, borderRadius: 8 },
  dots: { flexDirection: 'row', gap: 3, paddingTop: 20 },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
