using System.Collections;
using Vantor.Engine;

namespace Vantor.Client;

/// <summary>A line that tells something and goes by itself after 1.5 seconds.</summary>
[UIResourceKey("Common_System_Popup")]
public sealed class MessageBoxToast : UIBasePopup
{
    private SceneObject[] textObj = [];

    public void Setup(string str, bool isPositive) => Show(isPositive ? 0 : 1);
    public void Setup(string str, object?[] args) => Show(0);

    private void Show(int line)
    {
        for (int i = 0; i < textObj.Length; i++) textObj[i].SetActive(i == line);
        Stop(nameof(Co_WaitClose));
        Run(Co_WaitClose());
    }

    private IEnumerator Co_WaitClose()
    {
        yield return Wait.Seconds(1.5);
        Close();
    }
}
