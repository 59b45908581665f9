import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { t } from '@/core/translations';
import { Alert, Button, Icon, Link, openLink, Row, useTheme } from '@/design-system';

interface ExpandPortalAlertProps {
  description: ReactNode;
  linksArr: readonly { text: string; link: string }[];
}

/** A notice whose links show on demand. */
export function ExpandPortalAlert({ description, linksArr }: ExpandPortalAlertProps) {
  const { colors } = useTheme();
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <Alert removeMarginTop textSize={14} text={description} style={styles.box}>
      {isExpanded &&
        linksArr.map(({ text, link }) => (
          <Row key={link} gap={6} paddingVertical={8}>
            <Link
              size={14}
              color="PRIMARY"
              textDecoration="underline"
              onPress={() => void openLink(link)}
              containerStyles={styles.link}
            >
              {text}
            </Link>
            <Icon name="ben-export" size={16} color={colors.PRIMARY} />
          </Row>
        ))}
      <Button
        compact
        edge="right"
        aria-expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
        style={styles.more}
      >
        {t(isExpanded ? 'COMMON.SEE_LESS' : 'COMMON.SEE_MORE')}
      </Button>
    </Alert>
  );
}

const styles = StyleSheet.create({
  box: { paddingBottom: 4 },
  link: { flexShrink: 1 },
  more: { alignSelf: 'flex-end' },
});
