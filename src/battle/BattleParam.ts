/** What a battle starts with: its location's code and the record that its mode fights for. */
export interface BattleParam<Data = unknown> {
    location: number;
    data: Data;
}
