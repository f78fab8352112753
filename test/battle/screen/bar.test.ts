/*
 * Plays the battle bar by touch: dragging skills from the heroes' buttons, switching between items
 * and talents, and reading what the buttons, the wave counter and the mark for heroes out of sight
 * show. Each test opens its own practice battle with openBar and leaves it in a shared variable,
 * from which closeBar clears it away afterwards. Touches and taps go through the stage, and the
 * results are read from the shared managers for mana, camps and scrolling. As heroes use no skills
 * of their own accord here, mana is spent only by what the test does.
 */
import type { Container } from "pixi.js";
import { afterEach, expect, test } from "vitest";
import { BattleText } from "../../../src/battle/BattleText";
import { ConstRole } from "../../../src/battle/ConstRole";
import { CampManager } from "../../../src/battle/manager/CampManager";
import { ManaManager } from "../../../src/battle/manager/ManaManager";
import { PackGoodData } from "../../../src/battle/manager/PackGoodData";
import { PackManager } from "../../../src/battle/manager/PackManager";
import { PackTalentData } from "../../../src/battle/manager/PackTalentData";
import { ScrollManager } from "../../../src/battle/manager/ScrollManager";
import type { BattleHeroItem } from "../../../src/battle/screen/BattleHeroItem";
import type { BattlePackItem } from "../../../src/battle/screen/BattlePackItem";
import { SkillCircleDrag } from "../../../src/battle/screen/SkillCircleDrag";
import { SkillRectDrag } from "../../../src/battle/screen/SkillRectDrag";
import { WaveSeq } from "../../../src/battle/screen/WaveSeq";
import { Lang } from "../../../src/config/Lang";
import { Ink } from "../../../src/engine/inks";
import { Label } from "../../../src/engine/Label";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import type { ASkillDrag } from "../../../src/skill/ASkillDrag";
import { touch } from "../../touch";
import { fieldForAll } from "../../worlds/forAll";
import { closeBar, openBar } from "./practice";

const game = fieldForAll();
let opened: ReturnType<typeof openBar>;
afterEach(() => closeBar(opened));

const slot = (index: number): BattleHeroItem => opened.bar.heroGroup.getItem(index);
const mana = (): number => ManaManager.instance.getData(0).curMP.v;

/** Moves the enemies to one place and returns its stage position. */
function gather(): { x: number; y: number } {
    for (const enemy of CampManager.instance.getList(1)) enemy.setLocation(800, 250);
    // The place in the field is returned as a place on the stage, which is right only while the
    // camera has not scrolled.
    return { x: 800, y: 250 };
}

test("a skill is dragged onto the enemies: they are marked, struck and paid for, and the button rests", () => {
    opened = openBar("hero:关羽&enemy:231*5&level=20");
    const { stage } = game;
    const target = gather();
    const enemies = CampManager.instance.getList(1);
    const start = slot(0).globalP;
    // Kept from before the touch, since the price and the damage are measured against these
    // values.
    const before = [mana(), enemies[0].vo.curHP.v];
    touch(stage, "pointerdown", start.x, start.y);
    expect(slot(0).scale.x).toBeLessThan(1);
    // A short move already begins the drag; the second one brings it over the enemies.
    touch(stage, "pointermove", start.x, start.y - 30);
    touch(stage, "pointermove", target.x, target.y);
    expect(enemies.map(({ view }) => view.selectTip.visible)).toEqual(enemies.map(() => true));
    touch(stage, "pointerup", target.x, target.y);
    expect(enemies.some(({ view }) => view.selectTip.visible)).toBe(false);
    // The mana is gone on release, before any time has passed, and by exactly the price written on
    // the button.
    expect(mana()).toBe(before[0] - Number(slot(0).txtMana.text));
    game.run(100);
    expect([slot(0).imgCD.visible, Number(slot(0).txtCD.text) > 5, slot(0).scale.x]).toEqual([true, true, 1]);
    // The blow lands later than the payment, so the skill gets three seconds to reach the enemies.
    game.run(3000);
    expect(enemies[0].vo.curHP.v).toBeLessThan(before[1]);
});

test("a finger that lifts beside the field releases nothing and frees the screen", () => {
    opened = openBar("hero:关羽&enemy:231&level=20");
    const start = slot(0).globalP;
    const before = mana();
    touch(game.stage, "pointerdown", start.x, start.y);
    touch(game.stage, "pointermove", start.x + 30, start.y);
    // During the drag the whole screen is covered and no other button can be reached. The same tap
    // works after the finger has lifted, which shows that the cover is gone.
    expect(() => game.tap("btnTab1")).toThrow("covered");
    touch(game.stage, "pointerup", start.x + 30, start.y);
    expect(mana()).toBe(before);
    game.tap("btnTab1");
    expect(opened.bar.talentGroup.visible).toBe(true);
});

test("a hero's button follows his health, his lack of mana and his death; a sixth hero has none", () => {
    opened = openBar("hero:601,602,603,604,605,606&enemy:231&level=20");
    const heroes = CampManager.instance.friendHero;
    expect(slot(4).data).toBe(heroes[4]);
    const [hero] = heroes;
    // Takes four fifths of the health; the number on the button is rounded up, so a living hero is
    // not shown with 0.
    hero.vo.changeHP(-0.8 * hero.vo.maxHP.v, false);
    expect([slot(0).txtHP.text, slot(0).imgHP.scale.x]).toEqual([`${Math.ceil(hero.vo.curHP.v)}`, hero.vo.hpPer]);
    // Takes far more mana than there is, so the price can no longer be paid and turns to the
    // colour for bad news.
    ManaManager.instance.change(0, -1e6);
    game.run(16);
    expect(slot(0).txtMana.textColor).toBe(Ink.bad);
    hero.vo.changeHP(-1e9, false);
    hero.changeStatus(ConstRole.AI_DEAD);
    game.run(50);
    expect([slot(0).txtCD.text, slot(0).txtCD.visible, slot(0).eventMode]).toEqual(["败阵", true, "none"]);
    game.run(10_000);
    // The dead hero's button has become free by now, so the sixth hero, who had none at the start,
    // takes the first place.
    opened.bar.heroGroup.addHero(heroes[5]);
    expect([slot(0).data, slot(0).txtCD.visible, slot(0).eventMode]).toEqual([heroes[5], false, "static"]);
});

test("items and talents share their place, count their uses, and a ready talent is told", () => {
    // Six items are packed although the bar has five places; the check below expects the first
    // five.
    const goods = GoodProxy.instance.configs.filter(({ funcType }) => funcType === 102).slice(0, 6);
    for (const { id } of goods) GoodProxy.instance.addItem(id, 1, false);
    PackManager.instance.goods = goods.map(({ id }) => new PackGoodData(GoodProxy.instance.getVO(id)!));
    const learned = LordProxy.instance.vo.talent.list.filter(({ skillInfo }) => skillInfo).slice(0, 2);
    for (const { level } of learned) level.setv(1);
    PackManager.instance.talents = learned.map(talent => new PackTalentData(talent, 0));
    opened = openBar("hero:601&enemy:231&level=20");
    const { bar } = opened;
    const texts = (group: Container): string[] => group.children.map(one => (one as BattlePackItem).txtLimit.text);
    // One of each was added, so the text shows 1 before the stroke, followed by the item's own
    // first argument.
    expect(texts(bar.packGroup)).toEqual(goods.slice(0, 5).map(good => `1/${good.getArg(0)}`));
    game.run(16);
    expect(game.shows("imgTalentTip")).toBe(true);
    // With no uses left no talent is ready, so the hint has to vanish in the next frame.
    for (const { skill } of PackManager.instance.talents) skill.cur.setv(0);
    game.run(16);
    // Only two talents were learned, so the third place stays without a text.
    expect([game.shows("imgTalentTip"), texts(bar.talentGroup)[0].startsWith("0/"), texts(bar.talentGroup)[2]]).toEqual([false, true, ""]);
    game.tap("btnTab1");
    expect([bar.packGroup.visible, bar.talentGroup.visible]).toEqual([false, true]);
    // Showing the bar again brings back the items, whichever tab was open.
    bar.show();
    expect([bar.packGroup.visible, bar.talentGroup.visible]).toEqual([true, false]);
});

test("an area held at the edge scrolls the field, the faster the nearer; a lane never does", () => {
    opened = openBar("hero:关羽&enemy:231&level=20");
    const camera = ScrollManager.instance;
    camera.initilize(960);
    const skill = slot(0).data!.skill.list.find(({ baseInfo }) => baseInfo.release === 1)!;
    const moved = (drag: ASkillDrag, x: number): number => {
        // Starts from the same place each time, with room to scroll both ways; the return value is
        // the shift of a single frame.
        camera.position = -480;
        drag.start({ x, y: 250 }, skill);
        game.run(16);
        // Ends this drag before the next is measured, as two at once would both move the camera.
        drag.destroy();
        return camera.position + 480;
    };
    const area = (x: number): number => moved(new SkillCircleDrag(() => {}, null), x);
    // The zone that scrolls is 96 wide on either side, and the speed grows evenly to 15 at the
    // edge: at 48 half of the zone is left, which gives 7.5. At the right edge the sign turns.
    expect([0, 48, 96, 480, 912, 960].map(area)).toEqual([15, 7.5, 0, 0, expect.closeTo(-7.5), -15]);
    expect(moved(new SkillRectDrag(() => {}, null), 0)).toBe(0);
    camera.clean();
});

test("the wave counter tells the wave and how near the next is, and stands still while the waves wait", () => {
    opened = openBar("hero:关羽&enemy:231&level=20");
    const wave = { isPause: false, isFinish: false, timePer: 40, waveStr: "2/5", curWave: 2 };
    const text = new Label();
    const dial = new WaveSeq(opened.bar.UI!, text);
    const told = (change: Partial<typeof wave>): [string, number] => {
        // Changes are merged into the same object, so a value stays until a later call replaces
        // it: timePer is still 70 in the last check.
        dial.showWave(Object.assign(wave, change));
        return [text.text, dial.currentFrame];
    };
    expect(told({})).toEqual(["2/5", 40]);
    // While paused the dial keeps 40 although the wave now says 70.
    expect(told({ isPause: true, timePer: 70 })).toEqual([Lang.load(BattleText.WAVES_PAUSED), 40]);
    // After the last wave the dial is full at 100, whatever timePer says.
    expect(told({ isPause: false, isFinish: true })).toEqual(["2/5", 100]);
});

test("while no hero is in sight a mark at the edge leads to the nearest", () => {
    opened = openBar("hero:关羽,张飞&enemy:231&level=20");
    const camera = ScrollManager.instance;
    camera.initilize(960);
    const [near, far] = CampManager.instance.friendHero;
    /** Updates only the camera, for two seconds. */
    const shows = (): boolean => {
        // The battle itself stands still meanwhile, so the heroes do not walk away from the places
        // they were given.
        for (let frames = 120; frames > 0; frames--) camera.update();
        return game.shows("BATTLE_AWAY_UI");
    };
    far.setLocation(1700, 250);
    near.setLocation(500, 250);
    // One hero in sight is enough; the other at 1700 needs no mark.
    expect(shows()).toBe(false);
    near.setLocation(1300, 250);
    expect(shows()).toBe(true);
    game.tap("AwayMark");
    game.run(700);
    // The hero's x plus the camera's position is his place on the screen, whose middle is 480. Had
    // the camera centred the one at 1700, it would stand at -1220 and the nearer hero at 80, which
    // is 400 from the middle and too far.
    expect(Math.abs(near.x + camera.position - 480)).toBeLessThan(200);
    expect(shows()).toBe(false);
    camera.clean();
});
