/*
 * Checks the sheep hunt: when new sheep arrive, how much a hit takes from them and how catches are
 * counted on screen. The heroes are sent in but kept from attacking, so that sheep are lost to the
 * test's own hits and not to the fight. There is no hook for cleaning up, so both tests close
 * their battle as their last step.
 */
import { expect, test } from "vitest";
import { ConstRole } from "../../../src/battle/ConstRole";
import { CampManager } from "../../../src/battle/manager/CampManager";
import { HurtData } from "../../../src/battle/vo/HurtData";
import { Lang } from "../../../src/config/Lang";
import { Location } from "../../../src/core/scene/Location";
import { ModeText } from "../../../src/mode/ModeText";
import { Battle_Sheep } from "../../../src/mode/sheep/Battle_Sheep";
import type { RoleSheep } from "../../../src/mode/sheep/RoleSheep";
import { seed } from "../../worlds/arena";
import { fieldForAll } from "../../worlds/forAll";
import { startPlayer } from "../../worlds/player";
import { textOf } from "../../worlds/uiGame";
import { closeDungeon, type Opened, send } from "../fuben/dungeon";
import { openStory } from "../secret/story";

const game = fieldForAll();

/**
 * Sheep marked as killed may still be in the camp's list, so they are left out of the count.
 */
const sheep = (): RoleSheep[] => CampManager.instance.getList(ConstRole.CAMP_ENEMY).filter(role => !role.isDeadKill) as RoleSheep[];

function hunt(): Opened {
    startPlayer(30);
    seed(1);
    const battle = openStory(Battle_Sheep as never, Location.SHEEP, null);
    send(battle, 5);
    for (const hero of battle._friends) hero.bool.attackable = false;
    return battle;
}

test("three sheep wander in; after ten seconds, and then every five, three more and a line that grows", () => {
    const battle = hunt();
    const counts = [sheep().length];
    for (const seconds of [10.1, 5]) {
        const before = new Set(sheep());
        game.run(1000 * seconds);
        // Counts newcomers with a maximum health of 1, the sheep of the line; a wandering sheep
        // has three points and is left out.
        counts.push(sheep().filter(one => !before.has(one) && one.vo.maxHP.v === 1).length);
    }
    expect(counts[0]).toBe(3);
    // Two sizes are accepted for a line, and both grow by one for the next: 11 to 12, or 16 to 17.
    expect([11, 16]).toContain(counts[1]);
    expect([12, 17]).toContain(counts[2]);
    game.run(9000);
    // Nothing has been caught, so the text still shows 0 after all these sheep have come.
    expect(textOf(game, "txt")).toBe(Lang.load(ModeText.SHEEP_CAUGHT, null, 0));
    closeDungeon(battle);
});

test("every hit, however strong, takes one of a wandering sheep's three points; each catch counts and brings a new one", () => {
    const battle = hunt();
    const [first] = sheep();
    const hit = new HurtData(null);
    hit.value.setv(1e6);
    // The two hurts take one point each, 3 to 2 to 1, although the first carries a value of 1e6,
    // and the cure gives nothing back.
    for (const strike of [() => first.setHurt(hit), () => first.setDirectHurt(), () => first.setCure()]) strike();
    expect([first.vo.curHP.v, first.isDead]).toEqual([1, false]);
    first.changeStatus(ConstRole.AI_IDLE);
    // A wandering sheep does not accept the idle state.
    expect(first.curStatus).not.toBe(ConstRole.AI_IDLE);
    first.setHurt(hit);
    game.run(50);
    // The fourth hit takes the last point; within 50 ms a new sheep has brought the number back to
    // three.
    expect([first.isDead, sheep().length, textOf(game, "txt")]).toEqual([true, 3, Lang.load(ModeText.SHEEP_CAUGHT, null, 1)]);
    closeDungeon(battle);
});
