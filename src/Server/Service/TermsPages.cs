/*
 * Serves two public pages, agreement and provision, built on request from the string table. Map
 * ties the addresses to Page, which fetches title and body in the chosen language.
 */
using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Vantor.Model;

namespace Vantor.Server.Service;

/// <summary>What players agree to, as pages for a browser: the game's own words, in the language that the address names.</summary>
internal static class TermsPages
{
    public static void Map(WebApplication app)
    {
        foreach (var page in (string[])["agreement", "provision"])
        {
            app.MapGet("/" + page, (string? lang) => Page(page, LanguageOf(lang)));
            // This address has a fixed language, CS, whereas lang=zh on the plain address gives
            // CT.
            app.MapGet($"/{page}-zh", () => Page(page, Define.LangType.CS));
        }
    }

    /// <summary>
    /// A missing or unknown name falls to English, so the page opens without lang too.
    /// </summary>
    private static Define.LangType LanguageOf(string? name) => name switch
    {
        "ko" => Define.LangType.KR,
        "ja" => Define.LangType.JP,
        "zh" => Define.LangType.CT,
        _ => Define.LangType.EN,
    };

    private static IResult Page(string page, Define.LangType language)
    {
        // Encoded, since the text goes straight into the markup; its line breaks still show
        // because the style sets pre-line.
        string Text(string part) => WebUtility.HtmlEncode(Table.Get<TableString>().GetText($"약관_{page}_{part}", language));
        return Results.Text($$"""
            <!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>{{Text("제목")}}</title>
            <style>
              body {
                margin: 0 auto; padding: 48px 24px; max-width: 640px;
                background: #241c52; color: #efe9ff; font: 18px/1.6 sans-serif; white-space: pre-line;
              }
              h1 { color: #ffc94d }
            </style>
            <h1>{{Text("제목")}}</h1>{{Text("본문")}}
            """, "text/html; charset=utf-8");
    }
}
