import { mkdtemp, rm, symlink, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { openSite } from '../browser/site';

/**
 * An app that loads the packages on which this one stands, and says one word. Tapped, it shows the least that
 * is like a month: 42 boxes with two texts each, all of which every further tap changes.
 */
const EMPTY_APP = {
  'package.json': '{ "name": "empty", "main": "index.js" }',
  'app.json': JSON.stringify({
    expo: { name: 'empty', slug: 'empty', web: { bundler: 'metro', output: 'single' } },
  }),
  'index.js': `
    import { registerRootComponent } from 'expo';
    import { useState } from 'react';
    import { Pressable, Text, View } from 'react-native';
    import '@expo/vector-icons/Ionicons';
    import 'lunar-typescript';
    import 'react-native-safe-area-context';
    import 'zustand';

    registerRootComponent(() => {
      const [taps, setTaps] = useState(0);
      return (
        <Pressable role="banner" onPress={() => setTaps(taps + 1)}>
          <Text>空</Text>
          {taps > 0 && <Boxes taps={taps} />}
        </Pressable>
      );
    });

    const BOX = { width: '14%', height: 60, alignItems: 'center' };
    const MARKED = { backgroundColor: 'beige' };
    const Boxes = ({ taps }) => (
      <View style={{ flexDirection: 'row', flexWrap: 'wrap' }} testID="boxes">
        {Array.from({ length: 42 }, (_, place) => (
          <View key={place} style={[BOX, (place + taps) % 2 > 0 && MARKED]}>
            <Text>{place + taps}</Text>
            <Text>{'初十廿'[taps % 3] + '一二三四五六七八九十'[place % 10]}</Text>
          </View>
        ))}
      </View>
    );`,
};

/** Builds it and serves it. */
export async function openEmptyApp(): ReturnType<typeof openSite> {
  const folder = await mkdtemp(join(tmpdir(), 'lanshu-empty-'));
  for (const [name, text] of Object.entries(EMPTY_APP)) await writeFile(join(folder, name), text);
  await symlink(resolve('node_modules'), join(folder, 'node_modules'), 'junction');
  const site = await openSite(folder);
  await rm(folder, { recursive: true });
  return site;
}
