/*
 * Changes the player's mail, guild and friends from outside his game, by requests that other
 * accounts send straight to the server. `gather` must come first, as it creates the friend's guild
 * and obtains the staff's token. Each entry of `deeds` is then a sequence of requests in which
 * later ones build on earlier ones, and `truth` asks the server for the outcome.
 */
import type { Meanwhile } from "../../src/net/api/store";
import { Session } from "../../src/net/Session";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import type { Game } from "../play";
import { Player } from "../server/Player";

/** Others who act upon the player at any moment: a friend, who leads a guild, and a game master. */
export class Company {
    /**
     * Private because the accounts need awaited requests before they are usable, so `gather` is
     * the way in.
     */
    private constructor(
        private readonly game: Game,
        private readonly friend: Player,
        private readonly staff: Player,
    ) {}

    static async gather(game: Game, password: string): Promise<Company> {
        const friend = await new Player(game.address, "关羽").create("company1");
        await friend.get("union_create", { unionname: "桃园", nickname: friend.name });
        const staff = new Player(game.address);
        staff.token = (await staff.open("gm_login", { username: "warden", password })).content;
        return new Company(game, friend, staff);
    }

    readonly deeds = {
        "the staff write": () =>
            this.staff.get("gm_add_person_mail", { sid: 1, uid: this.own.uid, title: "补偿", content: "收好", append: "1001&5" }),
        "another guild takes him in": async () => {
            // `own` is taken once here, so all requests of this deed use the same token.
            const { own, friend } = this;
            for (const way of ["union_dismiss", "union_quit"]) await own.send(way);
            const { union_id: unionID } = await friend.get("union_enter", { br: 1, extra: "[401]" });
            // refused when he has just founded one of his own
            await own.send("union_addapply", { unionID, extra: ["", 0, 30, 5000] });
            await friend.send("union_agreeapply", own.uid);
        },
        "his guild puts him out": async () => {
            await this.deeds["another guild takes him in"]();
            // The game runs on between joining and removal, so that the two changes don't reach it
            // as one.
            await this.game.settle(61_000);
            await this.friend.get("union_kick", this.own.uid);
        },
        "a friend comes and goes": async () => {
            const { own, friend } = this;
            await friend.get("friend_addapply", { oppoUid: own.uid });
            await own.get("friend_apply_agree", friend.uid);
            await this.game.settle(1000);
            await friend.get("friend_remove", own.uid);
        },
    } satisfies Record<string, () => Promise<unknown>>;

    /** The player's latest mail and his guild, as the server knows them. */
    async truth(): Promise<{ mail: number; union: number }> {
        const { token } = this.own;
        // Missing parts of the reply become 0: without `meanwhile` the result is { mail: 0, union:
        // 0 }.
        const reply: { meanwhile?: Meanwhile } = await this.own.open("getstamp", {
            token,
            content: "",
            known: { mail: 0, union: 0, rank: 0 },
        });
        return { mail: reply.meanwhile?.mail?.[0].id ?? 0, union: reply.meanwhile?.union ?? 0 };
    }

    /** The player himself, by another line to the server. */
    private get own(): Player {
        // Built anew at each access, because the token and uid come from the running game and a
        // kept copy would go stale after another login. The account must already be in the cache.
        const own = new Player(this.game.address);
        own.token = Session.token();
        own.uid = StoreProxy.instance.cache.account!.uid;
        return own;
    }
}
