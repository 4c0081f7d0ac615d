/*
 * Shows the facts from which the plate was built, and below them a switch between the two methods
 * of casting. The switch stays even when there is no chart, so that another method can still be
 * chosen. The card stores nothing: a choice goes up through onMethod, and the facts change once
 * the parent passes a new chart.
 */
import { View } from 'react-native';
import { monthDay } from '@/base/language/shortDate';
import { TermRow } from '@/ui/cards/TermRow';
import { Segment } from '@/ui/forms/Segment';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import type { QimenChart, QimenMethod } from '../castQimen';
import { PALACES } from '../palaces';
import { TEXTS } from './qimenTexts';

interface LayoutCardProps {
  /** Missing where none can be cast. */
  chart: QimenChart | null;
  /**
   * Must be the key of one of the two options below, chaibu or zhirun, for the switch to show it
   * as chosen.
   */
  method: QimenMethod;
  onMethod: (method: QimenMethod) => void;
}

/** How the plate was laid out, for those who check it by hand. */
export function LayoutCard({ chart, method, onMethod }: LayoutCardProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  return (
    <View style={[shared.card, { marginTop: 14 }]}>
      <Text style={shared.cardTitle} role="heading">
        {t.layout}
      </Text>
      {chart && <Facts chart={chart} />}
      <Segment
        label={t.method}
        bare
        value={method}
        options={[
          ['chaibu', t.methods.chaibu],
          ['zhirun', t.methods.zhirun],
        ]}
        onChange={onMethod}
        testID="qimen-method"
      />
      <Text style={shared.footnote}>{t.methodHint}</Text>
    </View>
  );
}

/**
 * Rendered only when there is a chart, so nothing here checks for null.
 */
function Facts({ chart }: { chart: QimenChart }) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  // `zhirun` may be empty, and its row is then left out. Of `xunKong` just the pair of the hour is
  // shown, the same one that the points of a reading cite.
  const { jieQi, zhirun, xunShou, xunShouYi, zhiFu, zhiShi, xunKong, maXing } = chart;
  return (
    <View style={{ marginBottom: 14 }}>
      <TermRow
        term="节气"
        label={t.term}
        first
        value={t.termText(jieQi.name, `${monthDay(lang, jieQi.date)} ${jieQi.time}`)}
      />
      {zhirun && <TermRow term="置闰" label={t.methods.zhirun} value={t.zhirun(zhirun)} />}
      <TermRow term="旬首" label={t.xunShou} value={xunShou + xunShouYi} />
      <TermRow
        term="值符"
        label={t.zhiFu}
        value={`${zhiFu.star} · ${PALACES[zhiFu.palace].label}`}
      />
      <TermRow
        term="值使"
        label={t.zhiShi}
        value={`${zhiShi.door} · ${PALACES[zhiShi.palace].label}`}
      />
      <TermRow term="旬空" label={t.xunKong} value={xunKong.hour.join('')} />
      <TermRow
        term="马星"
        label={t.maXing}
        value={`${maXing.branch} · ${PALACES[maXing.palace].label}`}
      />
    </View>
  );
}
