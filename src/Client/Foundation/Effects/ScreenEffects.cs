namespace Vantor.Client;

// Effects over the whole screen, outside of battles. They close themselves when their last spark is gone.

/// <summary>HP came back.</summary>
[UIResourceKey("Prefab/Common/Common_Eff_Heal")]
public sealed class CommonHealEffPopup : UIBasePopup;

/// <summary>The most HP that one can have became fewer.</summary>
[UIResourceKey("Prefab/Common/Common_Eff_Maxhp_Decrease")]
public sealed class CommonHPDecreaseEffPopup : UIBasePopup;
