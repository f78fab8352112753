import { ConstData } from "../../../src/core/ConstData";
import type { SceneID } from "../../../src/core/scene/SceneID";
import { SceneManager } from "../../../src/core/scene/SceneManager";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { UnionProxy } from "../../../src/model/union/UnionProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { Union_Agreeapply_Req } from "../../../src/net/req/union/Union_Agreeapply_Req";
import { Union_CheckCreate_Req } from "../../../src/net/req/union/Union_CheckCreate_Req";
import { Union_Create_Req } from "../../../src/net/req/union/Union_Create_Req";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { type Game, play } from "../../play";
import { Player } from "../../server/Player";
import { answer, register } from "../../worlds/online";

/** The whole game with a registered player in the town. */
export async function openGame(nickname: string): Promise<Game> {
    const game = await play();
    await game.until(() => game.shows("NOTICE_UI"), "the title");
    game.tap("btnClose");
    await register("guild-lord", nickname);
    return game;
}

/** Resets the player's level and goods. */
export function begin(level = 60, goods: Record<number, number> = {}): void {
    StoreProxy.instance.startNew();
    HellProxy.instance.cur.setv(90);
    LordProxy.instance.vo.level.setv(level);
    for (const [id, amount] of Object.entries(goods)) GoodProxy.instance.addItem(Number(id), amount, false);
}

/** Another player of the same server. */
export const friend = (username: string, nickname: string): Promise<Player> =>
    new Player(ConstData.URL_API.replace(/\/server.*/, ""), nickname).create(username);

/** The lord founds a guild in which these players are members. */
export async function found(name: string, ...members: Player[]): Promise<void> {
    await answer(new Union_CheckCreate_Req(), name);
    await answer(new Union_Create_Req(), name);
    await UnionProxy.instance.checkEnter();
    for (const member of members) {
        await member.get("union_addapply", { unionID: UnionProxy.instance.curID, extra: [member.name, 0, 30, 5000] });
        await answer(new Union_Agreeapply_Req(), member.uid);
    }
}

/** Goes to a scene of the guild and waits for its view. */
export async function enterScene(game: Game, id: SceneID, view: string): Promise<void> {
    SceneManager.willSave = false;
    const before = SceneManager.instance.cur;
    void SceneManager.instance.jump(id);
    await game.until(() => game.shows(view) && SceneManager.instance.cur !== before, view);
    game.run(500);
}

/** Taps a part and waits for the view that the server's reply opens. */
export async function pressFor(game: Game, part: string, view: string): Promise<void> {
    game.tap(part);
    await game.until(() => game.shows(view), view);
    game.run(800);
}
