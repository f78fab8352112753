import { Good } from "../../src/config/ids/Good";
import { Hero } from "../../src/config/ids/Hero";
import type { snum } from "../../src/core/snum";
import { MissionProxy } from "../../src/model/campaign/MissionProxy";
import { EquipProxy } from "../../src/model/equip/EquipProxy";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { GoodUtils } from "../../src/model/good/GoodUtils";
import { RewardUtils } from "../../src/model/good/RewardUtils";
import type { HeroGameVO } from "../../src/model/hero/HeroGameVO";
import { HeroProxy } from "../../src/model/hero/HeroProxy";
import { isBetterEquip } from "../../src/model/hero/isBetterEquip";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { DivineChouHandler } from "../../src/model/town/DivineChouHandler";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import { UnlockProxy } from "../../src/model/unlock/UnlockProxy";
import { StoreProxy } from "../../src/net/store/StoreProxy";

/** Only heroes with a chance of 100 % join. */
const SURE = 100;
const FREE_LOTS = 9;
const FIRST_GEAR = [7000, 7100, 7200, 7300, 7400, 7500, 7600];

/** The way through the first hour: floors of the tower and missions. */
const ROAD = [1, 101, 2, 102, 3, 103, 4, 104, 5, 105, 6, 106, 7, 107, 108, 8];

export const isFirstHour = (station: number): boolean => ROAD.includes(station);

const isFloor = (station: number): boolean => station < 100;

/**
 * A new player as he reaches a station of the first hour: he followed the arrows, trained no soldiers and claimed no further
 * rewards of tasks. Without the ten draws he only has heroes whom he captured or got from free draws.
 */
export function startNewcomer(station: number, drawsTen: boolean): HeroGameVO[] {
    StoreProxy.instance.startNew();
    HeroProxy.instance.addEmploy(Hero.FIRST);
    for (const id of FIRST_GEAR) EquipProxy.instance.list.push(GoodUtils.createEquip(EquipProxy.instance.getInfo(id)!));
    dress();
    for (const passed of ROAD.slice(0, ROAD.indexOf(station))) {
        if (isFloor(passed)) climb(passed);
        else conquer(passed);
        if (passed === 3) visitDiviner(drawsTen);
        dress();
        feed();
    }
    return LordProxy.instance.vo.hero.list;
}

/** The free draws and those of the task's tickets, and the ten draws if wanted. */
function visitDiviner(drawsTen: boolean): void {
    const diviner = new DivineChouHandler();
    diviner.handleOne(FREE_LOTS, false);
    if (drawsTen) diviner.handleTen();
}

function climb(floor: number): void {
    const { rewardList, expList } = HellProxy.instance.getInfo(floor)!;
    RewardUtils.addMulti(rewardList, false);
    learn(expList!);
    HellProxy.instance.cur.add(1);
    // the jars, to which a guide leads
    if (floor === 2) RewardUtils.addMulti([UnlockProxy.instance.getInfoWithHell(floor)!.rewardVO], false);
}

export function conquer(id: number): void {
    const mission = MissionProxy.instance.getVO(id)!;
    RewardUtils.addMulti(mission.baseInfo.rewardArr, false);
    learn(mission.baseInfo.expOne);
    mission.status.setv(1);
    const [role, , gifts] = mission.baseInfo.captureArr?.map(({ v }) => v) ?? [];
    if (gifts === SURE) HeroProxy.instance.addEmploy(role);
}

function learn([lord, hero]: readonly snum[]): void {
    LordProxy.instance.vo.addExp(lord.v);
    for (const one of LordProxy.instance.vo.hero.list) one.addExp(hero.v);
}

/** Equips all heroes with the best pieces. */
export function dress(): void {
    const { list: bag } = EquipProxy.instance;
    for (const hero of LordProxy.instance.vo.hero.list) {
        for (const slot of hero.body.list)
            for (const equip of [...bag])
                if (equip.isBodyRight(slot) && isBetterEquip(equip, slot.equip, slot)) slot.handlePut(equip, false);
        hero.updateAtt();
    }
}

/** Gives each jar to the hero of the lowest level. */
export function feed(): void {
    const { list } = LordProxy.instance.vo.hero;
    while (GoodProxy.instance.getNum(Good.JAR)) {
        const hero = list.filter(one => !one.isLordLevel).sort((a, b) => a.level.v - b.level.v)[0];
        if (!hero) return;
        GoodProxy.instance.useItem(Good.JAR, 1, false);
        hero.addExp(GoodProxy.instance.getInfo(Good.JAR)!.getArg(0));
    }
}
