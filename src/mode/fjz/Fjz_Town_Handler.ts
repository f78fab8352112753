/*
 * Places one town at each distinct path end and keeps track of the damage they take. Arrivals come
 * in as TD_ARRIVED events and cost the town with that id some HP; hasFallen reports whether one
 * has run out. A tap on an unguarded town opens the choice of a hero, and current remembers the
 * town until chooseCallback gives him to it.
 */
import { BattleManager } from "../../battle/BattleManager";
import { ConstRole } from "../../battle/ConstRole";
import { HeroManager } from "../../battle/manager/HeroManager";
import type { BattleHeroStatus } from "../../battle/role/BattleHeroStatus";
import { BattleChoosePanel } from "../../battle/screen/BattleChoosePanel";
import type { Fjz_Infor_VO } from "../../config/campaign/Fjz_Infor_VO";
import { EventManager, type GameEvent } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { SoundManager } from "../../core/sound/SoundManager";
import { Fjz_Town_Item } from "./Fjz_Town_Item";
import { FjzText } from "./FjzText";

/**
 * Status value for a hero who guards a town; a hero put on a stand gets 1 instead.
 */
const GUARDS = 4;

/** Data of the event TD_ARRIVED. */
export interface Arrival {
    camp: number;
    hurtValue: number;
    /** Id of the town. */
    id: number;
}

/** The towns at the ends of the paths; when one falls the battle is lost. */
export class Fjz_Town_Handler {
    private readonly list: Fjz_Town_Item[] = [];
    private readonly choose = new BattleChoosePanel(this.chooseCallback, this);
    private current: Fjz_Town_Item | null = null;

    constructor(info: Fjz_Infor_VO) {
        for (const path of info.pathArr) {
            const id = path[path.length - 1];
            // Several paths may end at the same point, which must have one town and not several on
            // top of each other.
            if (this.isExist(id)) continue;
            // Each path end needs an entry in the ground data, as the result is used without a
            // test.
            const { posx, posy } = info.getGroundInfo(id)!;
            const town = new Fjz_Town_Item(id);
            town.position.set(posx + 30, posy + 20);
            town.on("pointertap", () => this.selectItem(town));
            BattleManager.instance.layer.obj.addChild(town);
            this.list.push(town);
        }
        EventManager.addListener(EventName.TD_ARRIVED, this.onArrive, this);
    }

    onArrive({ data: { camp, hurtValue, id } }: GameEvent<Arrival>): void {
        // Arrivals from the friendly camp do no harm, and an id without a town is ignored.
        if (camp !== ConstRole.CAMP_FRIEND) this.list.find(town => town.id === id)?.reduceHP(hurtValue);
    }

    selectItem(town: Fjz_Town_Item): void {
        // A town keeps its first guard: once it has a hero, taps do nothing.
        if (town.heroVO || BattleManager.isEnd) return;
        this.current = town;
        this.choose.initilize(HeroManager.instance.list, 1, FjzText.CHOOSE_FOR_TOWN);
    }

    chooseCallback([hero]: readonly BattleHeroStatus[]): void {
        hero.status.setv(GUARDS);
        // Set by selectItem before the choice was opened.
        this.current!.setHero(hero.vo);
        SoundManager.audio.play("AUDIO_PUT_FINISH");
    }

    update(): void {
        for (const town of this.list) town.update();
    }

    get hasFallen(): boolean {
        // Damage may take HP below zero, so the test is not for exactly zero.
        for (const town of this.list) if (town.hp.v <= 0) return true;
        return false;
    }

    isExist(id: number): boolean {
        return this.list.some(town => town.id === id);
    }

    destroy(): void {
        // Takes the same method and context as the registration in the constructor, so that this
        // very listener is removed.
        EventManager.removeListener(EventName.TD_ARRIVED, this.onArrive, this);
        this.choose.destroy();
        for (const town of this.list) town.destroy();
        this.list.length = 0;
        this.current = null;
    }
}
