/*
 * Drives a skill slot and the aiming that follows it with touches on the stage: tapping, dragging,
 * resting for the description and lifting the finger. Slot counts confirmed releases instead of
 * carrying them out, and Aiming supplies just enough of the drag to mark targets. Both are thus
 * tested without a battle screen, and the aim is started by hand rather than by the slot.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { theme } from "../../content/gather";
import { put, skin } from "../../content/skins/kitLayout";
import { GameCore } from "../../src/core/GameCore";
import { Layers } from "../../src/core/Layers";
import { MathUtils } from "../../src/core/utils/MathUtils";
import { Theme } from "../../src/engine/Theme";
import { ASkillDrag } from "../../src/skill/ASkillDrag";
import { SkillFactory } from "../../src/skill/SkillFactory";
import { SkillPutItem } from "../../src/skill/SkillPutItem";
import type { Game } from "../play";
import { tap as tapAt, touch } from "../touch";
import { type Ground, openGround, skillRow } from "../worlds/ground";

const SLOT = skin(
    60,
    60,
    put({ is: "image", key: "SLOT_png", w: 60, h: 60 }, { left: 0, top: 0 }),
    put({ is: "image", name: "imgDrag", key: "SLOT_png", w: 10, h: 10 }, { left: 0, top: 0 }),
);

class Slot extends SkillPutItem {
    readonly released = vi.fn();

    constructor() {
        super("SLOT");
    }

    /**
     * Called when the slot decides that its skill is to be used; the tests count these calls.
     */
    protected override confirmExe(): void {
        this.released();
    }
}

class Aiming extends ASkillDrag {
    protected override initTip(): void {}
    protected override onMove(): void {}
    protected override updateSelect(): void {
        // Marks the units inside an ellipse of size 200 around the current aim, whatever range the
        // skill's row has.
        this.select(place => MathUtils.inEllipse(place, this._center, 200));
    }
}

let ground: Ground;
let slot: Slot;
let game: Game;
beforeEach(async () => {
    ground = await openGround();
    // The theme must know the SLOT skin before the slot is built, as its constructor asks for it
    // by name.
    Theme.initilize({ ...(await theme()), SLOT });
    game = ground.arena.game;
    slot = new Slot();
    slot.label = "slot";
    // With its 60 by 60 the slot covers 300 to 360 and 400 to 460; the touches at 330, 430 meet
    // its middle.
    slot.position.set(300, 400);
    Layers.popLayer.addChild(slot);
    GameCore.render.add(slot, true);
});
afterEach(() => ground.close());

const use = (release: number, range_type: number): void =>
    slot.initSkill(SkillFactory.newSkill(skillRow({ id: 109, release, range_type, des: "招" })));

test.each([
    { skill: "released by a tap", release: 0, range_type: 2, tap: 1, drag: 0 },
    { skill: "aimed", release: 1, range_type: 1, tap: 0, drag: 1 },
    { skill: "aimed without a drag mark", release: 1, range_type: 2, tap: 0, drag: 0 },
])("a skill $skill: $tap by tapping, $drag by dragging", ({ release, range_type, tap, drag }) => {
    use(release, range_type);
    tapAt(game.stage, 330, 430);
    expect(slot.released).toHaveBeenCalledTimes(tap);
    // Forgets the tap, so that the drag is counted by itself.
    slot.released.mockClear();
    game.drag("slot", 200, -100);
    expect(slot.released).toHaveBeenCalledTimes(drag);
});

test("a finger that rests on a slot asks what the skill does, and releases nothing", () => {
    use(0, 2);
    game.press("slot");
    game.run(400);
    expect(game.shows("TIP_STRING_UI")).toBe(true);
    game.release("slot");
    // Row (0, 2) would be released by a tap, but the long press turns the touch into reading, and
    // lifting the finger merely closes the tip.
    expect([slot.released.mock.calls.length, game.shows("TIP_STRING_UI")]).toEqual([0, false]);
});

test("who has read what an aimed skill does may drag it from there; a trembling finger still reads", () => {
    use(1, 1);
    touch(game.stage, "pointerdown", 330, 430);
    game.run(400);
    // About 11 pixels from the start still count as trembling; the later move to 380, 380 is about
    // 71 away and starts the drag.
    touch(game.stage, "pointermove", 340, 425);
    expect([slot.released.mock.calls.length, game.shows("TIP_STRING_UI")]).toEqual([0, true]);
    touch(game.stage, "pointermove", 380, 380);
    // The slot confirms as soon as the drag begins, with the finger still down.
    expect([slot.released.mock.calls.length, game.shows("TIP_STRING_UI")]).toEqual([1, false]);
});

test("an aim marks whom it would reach, locks all else, and ends where the finger lifts on the field", () => {
    const [near, far] = [ground.add(1, 800, 200), ground.add(1, 1100, 200)];
    const aimed = vi.fn();
    const aim = new Aiming(aimed, null);
    const skill = ground.teach(ground.add(0, 500, 200), { id: 109, unit: "0", hurt_list: "0&0&0&0", range_type: 1 });
    // Only starts the aim and moves it; the finger stays down until the test sends pointerup.
    const lift = (x: number, y: number): void => {
        aim.start({ x: 330, y: 430 }, skill);
        touch(game.stage, "pointermove", x, y);
    };
    lift(790, 210);
    expect([near, far].map(({ view }) => view.selectTip.visible)).toEqual([true, false]);
    expect(game.hit("slot")).not.toBe(slot);
    touch(game.stage, "pointerup", 790, 210);
    expect([aimed.mock.calls, near.view.selectTip.visible]).toEqual([[[790, 210]], false]);
    // A finger lifted at 520 is below the field: the aim ends without a call, so the count stays
    // at 1.
    lift(790, 520);
    touch(game.stage, "pointerup", 790, 520);
    expect(aimed).toHaveBeenCalledTimes(1);
    use(0, 2);
    // The slot answers again, so the abandoned aim has also taken its lock away.
    game.tap("slot");
    expect(slot.released).toHaveBeenCalledTimes(1);
});
