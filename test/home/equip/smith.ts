import { type Container, updateRenderGroupTransforms } from "pixi.js";
import { gearId } from "../../../content/tables/gear";
import { AttData } from "../../../src/config/AttData";
import { HeroBodyItem } from "../../../src/home/equip/HeroBodyItem";
import type { HeroBodyUI } from "../../../src/home/equip/HeroBodyUI";
import { EquipProxy } from "../../../src/model/equip/EquipProxy";
import type { EquipVO } from "../../../src/model/equip/EquipVO";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { GoodUtils } from "../../../src/model/good/GoodUtils";
import { HeroGameVO } from "../../../src/model/hero/HeroGameVO";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import type { Game } from "../../play";
import { tap } from "../../touch";
import { enterTown, openTown } from "../../worlds/town";
import { textOf } from "../../worlds/uiGame";

/** Guan Yu, a hero of strength. */
const HERO = 601;

let game: Game;

/** A lord with one hero of level 30, bare slots and empty bags, who has opened every feature. */
export async function openSmith(): Promise<Game> {
    game = await openTown(100);
    return game;
}

/** The hero's equipment page, reached as a player does, with nothing left of earlier tests. */
export async function openSlots(): Promise<HeroBodyUI> {
    StoreProxy.instance.startNew();
    HellProxy.instance.cur.setv(101);
    const { vo } = LordProxy.instance;
    vo.level.setv(50);
    vo.hero.list.length = 0;
    GoodProxy.instance.list.length = 0;
    const hero = new HeroGameVO(HERO, vo);
    hero.level.setv(30);
    hero.updateAtt();
    vo.hero.addNew(hero);
    await enterTown(game);
    game.tap("btnBarrack");
    await game.until(() => game.shows("HeroUI"), "the hero window");
    game.run(300);
    touchOn(all(HeroBodyItem)[0]);
    await game.until(() => game.shows("HeroBodyUI"), "the equipment page");
    game.run(300);
    return game.find("HeroBodyUI") as HeroBodyUI;
}

/** Every view of a class that is seen, from the back to the front. */
export function all<T extends Container>(type: new (...args: never[]) => T, node: Container = game.stage): T[] {
    if (!node.visible) return [];
    return [...(node instanceof type ? [node] : []), ...node.children.flatMap(child => all(type, child))];
}

export function touchOn(node: Container): void {
    updateRenderGroupTransforms(game.stage.renderGroup, true);
    const { x, y } = node.toGlobal({ x: 30, y: 30 });
    tap(game.stage, x, y);
    game.run(700);
}

export function press(name: string): void {
    game.tap(name);
    game.run(700);
}

/** Taps a part and returns the toast that appears. */
export function answer(part: string): string | undefined {
    game.tap(part);
    const text = textOf(game, "txt");
    game.run(4000);
    return text;
}

export const settle = (): Promise<void> => game.settle(700);

interface Piece {
    slot?: number;
    tier?: number;
    main?: number;
    /** Its attack, by which equipment is rated here. */
    attack?: number;
    quality?: number;
}

export function piece({ slot = 0, tier = 0, main = 0, attack = 1, quality = 1 }: Piece): EquipVO {
    const equip = GoodUtils.newEquip(gearId(slot, tier, main))!;
    equip.quality = quality;
    equip.baseArr.push(new AttData([4, attack]));
    return equip;
}

export const bag = (...pieces: Piece[]): EquipVO[] => {
    EquipProxy.instance.list = pieces.map(piece);
    return EquipProxy.instance.list;
};
