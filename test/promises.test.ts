/*
 * Searches the program's own syntax trees for promises that nobody handles. `dropped` collects
 * calls that stand alone as statements, and the type checker then picks out those that give a
 * `Promise`. What remains is listed with its place, so a failure names the lines to mend.
 */
import { relative } from "node:path";
import type { CallExpression, Node } from "typescript/ast";
import { isCallExpression, isExpressionStatement, isPropertyAccessExpression } from "typescript/ast/is";
import { API } from "typescript/sync";
import { expect, test } from "vitest";

/** Methods that handle a promise's result. */
const SETTLED = ["then", "catch", "finally"];

/** Calls whose result is ignored. */
function dropped(node: Node, found: CallExpression[] = []): CallExpression[] {
    // `await f()`, `return f()` and `void f()` are other kinds of node, so they pass without a
    // rule of their own.
    if (isExpressionStatement(node) && isCallExpression(node.expression)) {
        const { expression: called } = node.expression;
        if (!isPropertyAccessExpression(called) || !SETTLED.includes(called.name.text)) found.push(node.expression);
    }
    // `forEachChild` stops at the first truthy result, and an array is truthy. Without `void` only
    // the first child would be searched.
    node.forEachChild(child => void dropped(child, found));
    return found;
}

test("every promise is awaited, returned or dropped on purpose, by `void`", () => {
    const api = new API();
    const [{ program, checker }] = api.createSnapshot({ openProjects: [`${process.cwd()}/tsconfig.json`] }).getProjects();
    const files = program.getRootFileNames().filter(file => /\/(src|server)\//.test(file));
    const calls = files.flatMap(file => dropped(program.getSourceFile(file)!));
    // The types come in the order of the calls, so `i` joins each type to its call.
    const forgotten = checker.getTypeAtLocation(calls).flatMap((type, i) => (type.getSymbol()?.name === "Promise" ? calls[i] : []));
    const places = forgotten.map(call => `${relative("", call.getSourceFile().fileName)}: ${call.getText()}`);
    // Closed before the expectation, which may throw.
    api.close();
    expect(places).toEqual([]);
});
