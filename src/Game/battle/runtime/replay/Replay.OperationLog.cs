public partial class Replay
{
    /// <summary>What one side did in a frame; the other side's half says that it did nothing.</summary>
    public struct OperationLog(
        int frame, bool isRefreshCard, int getTeamCardIndex, int cardIndex, long xSN, bool isRefreshCardTeam2, int getTeamCardIndexTeam2, int cardIndexTeam2, long xSNTeam2)
    {
        public int frame = frame;

        /// <summary>The card's place in the hand; 99 is the leader's card, -1 none.</summary>
        public int cardIndex = cardIndex;

        public bool isRefreshCard = isRefreshCard;

        /// <summary>The place in the deck of a card that was chosen; -1 is none.</summary>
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
