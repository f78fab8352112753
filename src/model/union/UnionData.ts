/*
 * Holds the guild's state as built from one server record, with each member wrapped in an object
 * of its own. Later member records are merged into that list by `uid`, and the getters search it
 * afresh on each call, so they follow changes of rank at once.
 */
import type { UnionMemberRecord, UnionRecord } from "../../net/api/union";
import { StoreProxy } from "../../net/store/StoreProxy";
import { UnionMemberData } from "./UnionMemberData";

/** The guild that the lord has joined. */
export class UnionData {
    readonly unionID: number;
    readonly unionname: string;
    exp: number;
    notice: string;
    /** The day of its founding. */
    readonly createTime: string;
    /** There are applications to join. */
    hasApply: boolean;
    members: UnionMemberData[];

    constructor(record: UnionRecord) {
        this.unionID = record.union_id;
        this.unionname = record.unionname;
        this.exp = record.exp;
        this.notice = record.notice;
        this.createTime = record.create_time.split(" ")[0];
        this.hasApply = record.applyNum >= 1;
        this.members = record.members.map(member => new UnionMemberData(member));
    }

    /**
     * Known members are updated in place, so references to them stay valid, and unknown ones are
     * appended. Members absent from `list` are kept; this cannot remove anyone.
     */
    updateMembers(list: readonly UnionMemberRecord[]): void {
        for (const record of list) {
            const member = this.getMember(record.uid);
            if (member) member.update(record);
            else this.members.push(new UnionMemberData(record));
        }
    }

    get leaderName(): string {
        return this.members.find(member => member.isLeader)?.nickname ?? "";
    }

    /**
     * Null without an account, and also when the account's uid is not among the members.
     */
    get myData(): UnionMemberData | null {
        const { account } = StoreProxy.instance.cache;
        return account && this.getMember(account.uid);
    }

    /** Whether the maximum number of deputies is reached. */
    get isMaxTwo(): boolean {
        return this.members.filter(member => member.isTwo).length >= 3;
    }

    getMember(uid: number): UnionMemberData | null {
        return this.members.find(member => member.uid === uid) ?? null;
    }
}
