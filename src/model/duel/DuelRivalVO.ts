import { snum } from "../../core/snum";
import type { LordVO } from "../lord/LordVO";
import { readRecords } from "../records";
import { RivalHeroData } from "./RivalHeroData";

/** Another lord with his teams, as they were when he last entered the duel. */
export class DuelRivalVO {
    uid = 0;
    level = 1;
    nickname = "";
    skinID = 0;
    /** Duel score. */
    readonly value = new snum();
    /** 1 once beaten. */
    readonly status = new snum();
    /** The order of his troop types. */
    stance: number[] = [1, 2, 3, 0];
    readonly teamMain: RivalHeroData[] = [];
    readonly teamFu: RivalHeroData[] = [];
    /** His whole record, fetched before the first fight. */
    lordVO: LordVO | null = null;

    get isFinish(): boolean {
        return this.status.v >= 1;
    }

    get isWin(): boolean {
        return this.status.v === 1;
    }

    get battleRate(): number {
        return [...this.teamMain, ...this.teamFu].reduce((sum, hero) => sum + hero.br, 0);
    }

    saveTeam(team: readonly RivalHeroData[]): string {
        return team.map(hero => `${hero.id}&${hero.star}&${hero.br}&${hero.skinID}`).join("|");
    }

    loadTeam(text: string, team: RivalHeroData[]): void {
        team.splice(0, team.length, ...readRecords(text).map(([id, star, br, skinID]) => new RivalHeroData(id, star, br, skinID)));
    }

    switchTeam(team: readonly RivalHeroData[]): number[] {
        return team.map(hero => hero.id);
    }
}
