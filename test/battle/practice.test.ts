/*
 * Fights whole practice battles from a line of text and looks at their end alone; text that cannot
 * be read has to throw as soon as a PracticeSetup is made of it.
 */
import { expect, test } from "vitest";
import { PracticeSetup } from "../../src/battle/practice/PracticeSetup";
import { fight } from "../worlds/field";
import { fieldForAll } from "../worlds/forAll";

const game = fieldForAll();

test("the game's own units fight it out, and the same chances give the same end", () => {
    const text = "hero:601,关羽&army:101*10&enemy:230*15&level=10";
    // With the name exchanged for an id, the heroes that fight are 601 and 602.
    const outcome = fight(game, text.replace("关羽", "602"), 3);
    expect(outcome.winner).not.toBeNull();
    expect(fight(game, text.replace("关羽", "602"), 3)).toEqual(outcome);
});

test("one soldier stands no chance against forty", () => {
    expect(fight(game, "army:101&enemy:231*40&level=1").winner).toBe(1);
});

test.each(["hero:nobody", "heroes:601", "hero"])("a fight that cannot be read says why: %s", text => {
    expect(() => new PracticeSetup(text)).toThrow(/nobody is called|what is/);
});
