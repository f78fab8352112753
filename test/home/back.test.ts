/*
 * Drives a town and then a battle in one shared game and checks which windows goBack closes or
 * opens. Both tests press through back(), which lets animations end, calls goBack and gives the
 * result time to play out. The game is not reset between them, so the battle starts from the town
 * in which the first test ends.
 */
import { updateRenderGroupTransforms } from "pixi.js";
import { expect, test } from "vitest";
import { goBack } from "../../src/core/backButton";
import { GameCore } from "../../src/core/GameCore";
import { Location } from "../../src/core/scene/Location";
import { SceneID } from "../../src/core/scene/SceneID";
import { SceneManager } from "../../src/core/scene/SceneManager";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import { ConfirmFrame } from "../../src/ui/frames/ConfirmFrame";
import { PromptFrame } from "../../src/ui/frames/PromptFrame";
import { townForAll } from "../worlds/forAll";
import { startPlayer } from "../worlds/player";

const game = townForAll(60);

/** Presses the browser's Back button once all animations have ended. */
function back(): boolean {
    game.run(1500);
    // No frame is drawn here, so the world transforms of the stage, nested render groups included,
    // are brought up to date by hand before goBack looks at it.
    updateRenderGroupTransforms(game.stage.renderGroup, true);
    const found = goBack();
    game.run(600);
    return found;
}

test("Back closes what is on top, one after the other, and leaves a scene by its own way", async () => {
    await SceneManager.instance.jump(SceneID.HELL);
    PromptFrame.instance.create("?", null);
    ConfirmFrame.instance.create("!");
    const shown = () => ["CONFIRM_UI", "PROMPT_UI", "HellUI"].filter(name => game.shows(name));
    // One snapshot is kept per press, so a press that closed two windows at once would leave a gap
    // in the list and fail the comparison.
    const states = [shown()];
    while (shown().length > 1) {
        back();
        states.push(shown());
    }
    expect(states).toEqual([["CONFIRM_UI", "PROMPT_UI", "HellUI"], ["PROMPT_UI", "HellUI"], ["HellUI"]]);
    back();
    await game.until(() => game.shows("HomeUI"), "the town");
});

test("in a fight Back opens the pause and closes it again", async () => {
    HellProxy.instance.setTeam(startPlayer(60, 5));
    await SceneManager.instance.createBattle(Location.HELL, HellProxy.instance.getInfo(9), false, false);
    game.run(8000);
    // The loop value is the state expected after the press: first window and halt together, then
    // neither.
    for (const rests of [true, false]) {
        back();
        expect([game.shows("HELL_PAUSE_UI"), GameCore.render.pause]).toEqual([rests, rests]);
    }
});
