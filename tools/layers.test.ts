import assert from 'node:assert/strict';
import { globSync, readFileSync } from 'node:fs';
import { test } from 'node:test';
import ts from 'typescript';
import { root } from './lib/command.ts';

const COVERS =
  /absoluteFill|(?=.*position: 'absolute')(?=.*top: 0)(?=.*right: 0)(?=.*bottom: 0)(?=.*left: 0)/s;
/** Gives a `View` a native view of its own (React Native's ViewShadowNode.cpp), or lets taps pass. */
const DECIDED =
  /collapsable|pointerEvents|accessibilityViewIsModal|backgroundColor(?!: 'transparent')|border\w*Width|opacity|transform:|overflow: 'hidden'|zIndex|boxShadow|display: 'none'/;

/**
 * Lines of the `View`s that lie over everything beside them, and hold back no tap on phones: what
 * only lays out is left out of the native views. A browser shows nothing of it.
 */
const holesIn = (text: string): number[] => {
  const source = ts.createSourceFile('a.tsx', text, ts.ScriptTarget.Latest, true);
  const styles = new Map<string, string>();
  const views: [line: number, attributes: string][] = [];
  const visit = (node: ts.Node): void => {
    if (ts.isPropertyAssignment(node)) styles.set(node.name.getText(), node.initializer.getText());
    if (ts.isJsxOpeningLikeElement(node) && /^(Animated\.)?View$/.test(node.tagName.getText())) {
      const { line } = source.getLineAndCharacterOfPosition(node.getStart());
      views.push([line + 1, node.attributes.getText()]);
    }
    ts.forEachChild(node, visit);
  };
  visit(source);
  return views.flatMap(([line, attributes]) => {
    const whole = attributes.replace(/\bstyles\.(\w+)/g, (_, name) => styles.get(name) ?? '');
    return COVERS.test(whole) && !DECIDED.test(whole) ? [line] : [];
  });
};

test('what lies over a screen holds its taps back on phones too', () => {
  const layer = (attributes: string, look = '') =>
    `const a = <View ${attributes} />;
     const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, ${look} } });`;
  assert.deepEqual(holesIn(layer('style={styles.layer}')), [1]);
  assert.deepEqual(holesIn(layer('style={[styles.layer, x]}', "backgroundColor: 'red'")), []);
  assert.deepEqual(holesIn(layer('collapsable={false} style={styles.layer}')), []);

  const holes = globSync('src/**/*.tsx', { cwd: root }).flatMap(file =>
    holesIn(readFileSync(`${root}${file}`, 'utf8')).map(line => `${file}:${line}`),
  );
  assert.deepEqual(holes, [], 'Give these collapsable={false}, or pointerEvents "none"');
});
