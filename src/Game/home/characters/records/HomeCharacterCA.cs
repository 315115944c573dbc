namespace tarn.home;

/// <summary>Somebody who lives in the coaches.</summary>
public class HomeCharacterCA : CABase
{
    public string resDir = "";
    public string aiTree = "test:walk", trainmanTree = "test:walk";
    public string catchWalk = "test:walk", catchTree = "test:walk";

    /// <summary>Along the coach and across it, in every step.</summary>
    public double moveSpeed = 0.3, moveSpeedY = 0.1;
    public List<CharacterTagFactoryFVO> characteristicList = [];
    public List<FavoriteCoachFVO> favoriteCoachList = [];
    public List<FavoriteFurnitureFVO> favoriteFurnitureList = [];
    public List<FavoriteCharacterFVO> favoriteCharacterList = [];
    public List<DislikeFurnitureFVO> dislikeFurniture = [];
    public List<DislikeCharacterFVO> dislikeCharacter = [];
    public string sex = "";
    public int sexInt;
    public string sexualOrientation = "";
    public int sexualOrientationInt;
    public List<ChatGroupFVO> chatGroupList = [];
    public string shadowResDir = "";
    public double shadowScaleX = 1, shadowScaleY = 1;
    public string noonTimeBegin = "", noonTimeEnd = "", nightTimeBegin = "", nightTimeEnd = "";
    public List<SpeakFVO> speakDefaultList = [];
}
