/*
 * A button that exports the chart it is given and shows itself busy until the export is done.
 */
import { useState } from 'react';
import type { NatalPillars } from '@/lore/pillars/natal';
import { Button } from '@/ui/controls/Button';
import { useTexts } from '@/ui/text/contexts';
import { exportReport } from '../actions/exportReport';
import type { Born } from '../reportHtml';

/**
 * The English title names the language, since the report's own texts are Chinese whatever the app
 * speaks.
 */
const TEXTS = { zh: { title: '导出命盘报告' }, en: { title: 'Chart report in Chinese' } };

interface ReportButtonProps {
  chart: NatalPillars;
  born: Born;
}

/** Takes a chart along on paper. */
export function ReportButton({ chart, born }: ReportButtonProps) {
  const t = useTexts(TEXTS);
  const [busy, setBusy] = useState(false);
  const run = async () => {
    // Set before the wait, so that the button shows its state from the press on.
    setBusy(true);
    await exportReport(chart, born);
    setBusy(false);
  };
  return (
    <Button
      title={t.title}
      kind="ghost"
      icon="print-outline"
      onPress={run}
      busy={busy}
      testID="chart-report"
    />
  );
}
