public partial class Replay
{
    /// <summary>The operation of one side in a frame; the fields of the other side are empty.</summary>
    public struct OperationLog(
        int frame, bool isRefreshCard, int getTeamCardIndex, int cardIndex, long xSN, bool isRefreshCardTeam2, int getTeamCardIndexTeam2, int cardIndexTeam2, long xSNTeam2)
    {
        public int frame = frame;

        /// <summary>The card's index in the hand; 99 for the leader's card, -1 for none.</summary>
        public int cardIndex = cardIndex;

        public bool isRefreshCard = isRefreshCard;

        /// <summary>The index in the deck of a chosen card; -1 for none.</summary>
        public int getTeamCardIndex = getTeamCardIndex;

        public long xSN = xSN;
        public int cardIndexTeam2 = cardIndexTeam2;
        public bool isRefreshCardTeam2 = isRefreshCardTeam2;
        public int getTeamCardIndexTeam2 = getTeamCardIndexTeam2;
        public long xSNTeam2 = xSNTeam2;

        /// <summary>A frame without any operation.</summary>
        public static OperationLog Nothing(int frame) => new(frame, false, -1, -1, 0, false, -1, -1, 0);
    }
}
