namespace tarn.home;

/// <summary>An animal that lives in the coaches.</summary>
public class HomePetCA : HomeCharacterCA
{
    public int produceNum;
    public string name = "", iconPath = "", des = "";
    public int PetMood, PetFoodInt;
    public List<FavorabilityFVO> Favorability = [];
}
