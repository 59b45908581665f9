import { Pressable, StyleSheet, View } from 'react-native';

import { t, Trans } from '@/core/translations';
import { capitalize } from '@/core/utils';
import { createStyles, HelperText, Icon, Text, useTheme, type IconName, type ThemeColor } from '@/design-system';

import { ScaleEnds } from '../ScaleEnds';
import type { Answer } from './answers';
import type { FollowUpQuestion, Motivator } from './FiveStarsServiceHttp';

const stars = [1, 2, 3, 4, 5];

interface RatingScaleProps {
  rating: number;
  onPress: (stars: number) => void;
  error?: boolean;
}

export function RatingScale({ rating, onPress, error = false }: RatingScaleProps) {
  const { colors } = useTheme();
  return (
    <View style={sizes.scale}>
      <View role="radiogroup" aria-label={t('RATE_SERVICE.STARS')} style={sizes.stars}>
        {stars.map((value) => {
          const isFilled = value <= rating;
          return (
            <Pressable
              key={value}
              role="radio"
              aria-checked={value === rating}
              aria-label={t(value === 1 ? 'RATE_SERVICE.ONE_STAR' : 'RATE_SERVICE.SOME_STARS', { value })}
              onPress={() => onPress(value)}
              style={({ pressed }) => [sizes.star, pressed && sizes.pressed]}
            >
              <Icon
                name={isFilled ? 'star-filled' : 'star-outline-filled'}
                size={40}
                color={isFilled ? colors.YELLOW : error ? colors.RED_MID : colors.GRAY_200}
              />
            </Pressable>
          );
        })}
      </View>
      <ScaleEnds />
    </View>
  );
}

interface CardScaleStarsProps {
  motivation: Motivator;
  score: number;
  handleScore: (stars: number) => void;
  error?: string;
}

export function CardScaleStars({ motivation, score, handleScore, error }: CardScaleStarsProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <View style={sizes.heading}>
        <Text role="heading" size={18} center color="GRAY_TEXT">
          <Trans
            i18nKey="RATE_SERVICE.STEPS.TEXT"
            values={{ textBold: motivation.titulo }}
            components={{ 1: <Text bold /> }}
          />
        </Text>
        <Text size={16} center color="GRAY_TEXT">
          {motivation.descricao}
        </Text>
      </View>
      <RatingScale rating={score} onPress={handleScore} error={!!error} />
      <HelperText error={!!error} paddingLeft={0}>
        {error}
      </HelperText>
    </View>
  );
}

interface QuestionCardProps {
  question: FollowUpQuestion;
  answer?: Answer;
  onAnswer: (text: string) => void;
  error?: string;
}

export function QuestionCard({ question, answer, onAnswer, error }: QuestionCardProps) {
  const styles = useStyles();
  const isMissing = !!error && !answer;
  return (
    <View>
      <View style={[styles.card, isMissing && styles.missing]}>
        <Text nativeID={`question-${question.id_quest_3estrelas_abaixo}`} size={16} color="GRAY_TEXT">
          {question.descricao}
        </Text>
        <View role="radiogroup" aria-label={question.descricao} style={sizes.answers}>
          {question.possiveis_respostas.map((text) => (
            <BinaryButton
              key={text}
              text={text}
              isSelected={answer?.resposta === text}
              setIsSelected={() => onAnswer(text)}
            />
          ))}
        </View>
      </View>
      <HelperText error={isMissing}>{error}</HelperText>
    </View>
  );
}

const signs: Record<string, [icon: IconName, color: ThemeColor]> = {
  não: ['close-filled', 'RED_MID'],
  sim: ['check-default', 'GREEN_DARK'],
};

interface BinaryButtonProps {
  text: string;
  isSelected: boolean;
  setIsSelected: () => void;
}

export function BinaryButton({ text, isSelected, setIsSelected }: BinaryButtonProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const [icon, color] = signs[text] ?? [];
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={setIsSelected}
      style={({ pressed }) => [styles.answer, isSelected && styles.selected, pressed && sizes.pressed]}
    >
      {icon && color && <Icon name={icon} size={20} color={colors[color]} />}
      <Text size={16} bold center color="GRAY_TEXT" wrap>
        {capitalize(text)}
      </Text>
    </Pressable>
  );
}

const sizes = StyleSheet.create({
  scale: { gap: 8 },
  stars: { flexDirection: 'row', justifyContent: 'space-between' },
  star: { width: 48, flexShrink: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  heading: { alignItems: 'center', gap: 8 },
  answers: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});

const useStyles = createStyles((colors) => ({
  card: {
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.WHITE,
    borderRadius: 8,
    backgroundColor: colors.WHITE,
  },
  missing: { borderColor: colors.RED_MID },
  answer: {
    flexGrow: 1,
    flexBasis: 120,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 8,
    borderWidth: 1,
    borderColor: colors.GRAY_BUTTON_BORDER,
    borderRadius: 8,
    backgroundColor: colors.WHITE,
  },
  selected: { borderColor: colors.BLUE_TEXT, backgroundColor: colors.BLUE_100 },
}));
