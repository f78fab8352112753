/*
 * Plays a short practice battle for each row of the skill table and gathers what goes wrong, so
 * that one run reports all faulty skills together. The battles take place once, in beforeAll,
 * under spies that make likely random events certain and note missing effect objects, clips and
 * frames. Faults go into two sets, work and pictures, and the tests at the end only compare these
 * with an empty list.
 */
import { beforeAll, expect, test, vi } from "vitest";
import { tables } from "../../content/gather";
import { ConstRole } from "../../src/battle/ConstRole";
import { CampManager } from "../../src/battle/manager/CampManager";
import { PracticeBattle } from "../../src/battle/practice/PracticeBattle";
import { PracticeSetup } from "../../src/battle/practice/PracticeSetup";
import type { BaseRole } from "../../src/battle/role/BaseRole";
import { ConfigGame } from "../../src/config/ConfigGame";
import { SkillInforVO, type SkillInforVORow } from "../../src/config/hero/SkillInforVO";
import { Buff } from "../../src/config/ids/Buff";
import { Good } from "../../src/config/ids/Good";
import type { Skill } from "../../src/config/ids/Skill";
import { MovieClipSeq } from "../../src/core/clip/MovieClipSeq";
import { AssetDict } from "../../src/core/load/AssetDict";
import { MathUtils } from "../../src/core/utils/MathUtils";
import { ClipFactory } from "../../src/engine/ClipFactory";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { GoodVO } from "../../src/model/good/GoodVO";
import type { ASkill } from "../../src/skill/ASkill";
import { BuffData } from "../../src/skill/buff/BuffData";
import { BuffEffect } from "../../src/skill/buff/BuffEffect";
import { PackSkill } from "../../src/skill/PackSkill";
import { SkillFactory } from "../../src/skill/SkillFactory";
import type { Game } from "../play";
import { seed } from "../worlds/arena";
import { openField } from "../worlds/field";

/** Releases a battle item or a skill of the lord, for which the practice field has no slots. */
function useLoose(info: SkillInforVO, hero: BaseRole): ASkill {
    const skill = info.label === SkillInforVO.LORD ? SkillFactory.newTalentSkill(info) : SkillFactory.newPackSkill(info);
    skill.initilize(1, ConstRole.CAMP_FRIEND, null);
    if (skill instanceof PackSkill) skill.initGood(new GoodVO(GoodProxy.instance.getInfo(Good.INGOT)!));
    // cur counts the uses left. Nothing else in this function gives the skill a number of uses, so
    // it gets one by hand.
    skill.cur.setv(1);
    if ("chooseCallback" in skill) (skill.chooseCallback as (hero: BaseRole) => void)(hero);
    else skill.execute([1000, 250]);
    return skill;
}

/** A short fight in which a hero triggers all events of skills; skills without an owner are released once. */
function useSkill(game: Game, id: Skill): boolean {
    // Seeded by the skill, so that a row's random numbers do not depend on the rows played before
    // it.
    seed(id);
    const info = ConfigGame.instance.getSkillInfo(id)!;
    const battle = new PracticeBattle(new PracticeSetup("hero:601,602&army:101*2&enemy:603,604,605,101*4&level=30"));
    battle.initilize();
    // Draws the sides together: camp 0 stands from 900 to below 950, camp 1 from 960 to below
    // 1010, so the fight starts without a long approach.
    for (const { location, camp } of CampManager.instance.list) location.x = 900 + 60 * camp + (location.x % 50);
    const [hero] = CampManager.instance.friendHero;
    hero.buff.effects.push(BuffEffect.IMM_DEBUFF);
    hero.vo.setHP(1e5);
    let acts = false;
    if (info.label === SkillInforVO.LORD || info.label === SkillInforVO.PACK) {
        battle.screen.push(useLoose(info, hero));
        // A loose skill counts as acting once it is released without an error; "never acts" can
        // only be told of skills with an owner.
        acts = true;
    } else {
        const skill = SkillFactory.newSkill(info);
        const { execute } = skill;
        // Replaced before initilize, so that whatever is hooked up there already finds the
        // wrapper. The old method was taken off its object, hence the call with the skill as this.
        skill.execute = arg => {
            acts = true;
            execute.call(skill, arg);
        };
        skill.initilize(info.maxLevel, hero.camp, hero);
        hero.skill.list.push(skill);
        if (info.during === ConstRole.DURING_INIT) skill.execute();
    }
    // Two seconds at 100, then three at 0, so that skills tied to either outcome of a blow get
    // their turn.
    hero.vo.curMISS.v = 100;
    game.run(2000);
    hero.vo.curMISS.v = 0;
    game.run(3000);
    // A buff and a blow of ten times the hero's health, for skills that answer to these; 2.5
    // seconds remain for what follows.
    hero.buff.add(new BuffData(Buff.SLOWED, 1, [10]));
    hero.setDirectHurt(1e6);
    game.run(2500);
    battle.destroy();
    return acts;
}

/** Errors by skill, and missing pictures. */
const work = new Set<string>();
const pictures = new Set<string>();

beforeAll(async () => {
    const game = await openField();
    let id = 0;
    const { checkOdds } = MathUtils;
    // Chances from 10 percent up always come true, smaller ones are still rolled. The original was
    // taken beforehand, since calling MathUtils.checkOdds in here would call the spy again.
    vi.spyOn(MathUtils, "checkOdds").mockImplementation(percent => percent >= 10 || checkOdds(percent));
    const { newSkillObj } = SkillFactory;
    vi.spyOn(SkillFactory, "newSkillObj").mockImplementation(made => {
        const object = newSkillObj(made);
        if (!object) work.add(`skill ${made}: no effect object`);
        return object;
    });
    const { getFac } = AssetDict;
    vi.spyOn(AssetDict, "getFac").mockImplementation(name => {
        const factory = getFac(name);
        if (!factory) pictures.add(`no clips ${name}`);
        return factory;
    });
    const { clip } = ClipFactory.prototype;
    vi.spyOn(ClipFactory.prototype, "clip").mockImplementation(function (this: ClipFactory, name) {
        const found = clip.call(this, name);
        if (!found) pictures.add(`skill ${id}: no clip "${name}" among ${this.names.join(", ")}`);
        return found;
    });
    const { setSquences } = MovieClipSeq.prototype;
    vi.spyOn(MovieClipSeq.prototype, "setSquences").mockImplementation(function (this: MovieClipSeq, data, loop, frames, speed) {
        // Frames count from 0: a clip of 12 frames ends with frame 11, so a strike on 12 is
        // already noted.
        for (const frame of frames ?? [])
            if (data && frame >= data.totalFrames) pictures.add(`skill ${id}: strikes on frame ${frame} of ${data.totalFrames}`);
        setSquences.call(this, data, loop, frames, speed);
    });
    for (const row of (await tables()).skill as SkillInforVORow[]) {
        // Set before the fight, because the spies on clips and frames name the skill by this
        // variable.
        id = row.id;
        try {
            if (!useSkill(game, id)) work.add(`skill ${id} never acts`);
        } catch (error) {
            // A row that throws must not keep the others from being played; the message and the
            // nearest calls are enough to find the place.
            work.add(`skill ${id}: ${(error as Error).stack?.split("\n").slice(0, 3).join(" ")}`);
        }
    }
    vi.restoreAllMocks();
    game.close();
});

test("every skill does its work on the field", () => expect([...work]).toEqual([]));

test("every skill finds its clips, and strikes on frames that they have", () => expect([...pictures]).toEqual([]));
